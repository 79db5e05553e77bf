import { AppLogger } from '@/core/logger';
import { useGetMe } from '@/data';
import { useGetAbstractGasStation } from './gasStation';
import type { SendVosselRequest } from './onchain/sendVossel';
import type { VoteSolvaneRequest } from './onchain/voteSolvane';
import type { Wallet } from './onchain/wallet';
import { outcomeUnknownIn } from './outcomeUnknown';
import { useGetVuno } from './useGetVuno';

interface VoteCallbacks {
  /** The tokens have gone to the vote. */
  onSuccess(): void;
  /** The tokens are still in the wallet, so the vote can be cast again. */
  onFail(): void;
  /**
   * Nobody knows yet whether the tokens have gone. Saying "failed" may cost the fan a second vote; the
   * server's record of their votes tells later.
   */
  onOutcomeUnknown(): void;
}

/**
 * The one door through which screens write to the chain. What signs and sends is loaded with the
 * first transaction.
 */
export function useAGWClient() {
  const { meData } = useGetMe();
  const { getAbstractGasStation } = useGetAbstractGasStation();
  const { vunoAmount = 0, isVunoAmountFirstFetchingOrError } = useGetVuno();

  const wallet: Wallet = {
    isWalletLinked: meData?.wasAbsLinked ?? false,
    getGasData: getAbstractGasStation,
  };

  /**
   * Resolves when the card has left the wallet for good. After a `TransactionOutcomeUnknownError`
   * the card may still leave, so nobody may treat it as unsent.
   */
  const handleSendVossel = async (request: SendVosselRequest): Promise<void> => {
    const { sendVossel } = await import('./onchain');
    await sendVossel(request, wallet).catch((error: unknown) => {
      throw outcomeUnknownIn(error) ?? error;
    });
  };

  /** Calls one of the three callbacks and never rejects. */
  const handleVoteSolvane = async ({
    onSuccess,
    onFail,
    onOutcomeUnknown,
    ...vote
  }: VoteSolvaneRequest & VoteCallbacks): Promise<void> => {
    const tell = await import('./onchain')
      .then(({ voteSolvane }) => voteSolvane(vote, wallet))
      .then(
        (hasVoted) => (hasVoted ? onSuccess : onFail),
        (error: unknown) => {
          AppLogger.error(error);
          return outcomeUnknownIn(error) ? onOutcomeUnknown : onFail;
        },
      );
    tell();
  };

  return { handleSendVossel, handleVoteSolvane, vunoAmount, isVunoAmountFirstFetchingOrError };
}
