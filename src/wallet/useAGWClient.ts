import { useGetMe } from '@/data';
import { useGetAbstractGasStation } from './gasStation';
import type { SendVosselRequest } from './onchain/sendVossel';
import type { VoteSolvaneRequest } from './onchain/voteSolvane';
import type { Wallet } from './onchain/wallet';
import { useGetVuno } from './useGetVuno';

interface VoteCallbacks {
  onSuccess(): void;
  onFail(): void;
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
    await sendVossel(request, wallet);
  };

  /** Calls one of the two callbacks and never rejects. */
  const handleVoteSolvane = async ({
    onSuccess,
    onFail,
    ...vote
  }: VoteSolvaneRequest & VoteCallbacks): Promise<void> => {
    const isSent = await import('./onchain')
      .then(({ voteSolvane }) => voteSolvane(vote, wallet))
      .catch((error: unknown) => {
        console.error(error);
        return false;
      });
    if (isSent) onSuccess();
    else onFail();
  };

  return { handleSendVossel, handleVoteSolvane, vunoAmount, isVunoAmountFirstFetchingOrError };
}
