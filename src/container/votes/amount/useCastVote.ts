/*
 * Turns a choice and an amount into a transaction that the shared transaction hook runs. The
 * server is asked for the vote data first, then the wallet sends it with the tokens. Whatever
 * happens ends as an outcome, success, failure or unknown, which tells the overlays what to show.
 */
import { useTranslation } from 'react-i18next';
import {
  TransactionResult,
  TransactionType,
  useTransaction,
  type Outcome,
} from '@/container/transactionResult';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY } from '@/core/storage';
import type { VoteRoutes } from '@/navigation/main/params/votes';
import { ArtistStore } from '@/stores';
import { useAGWClient } from '@/wallet';
import { usePostFabricateVote } from '../data/usePostFabricateVote';

/**
 * Storage key and value for a fan who no longer wants the confirmation dialog.
 */
const silence = {
  key: ASYNC_STORAGE_KEY.IsVoteConfirmDialogDoNotShow,
  text: ASYNC_STORAGE_BOOLEAN.TRUE,
};

/**
 * Spends tokens on a choice, once the fan is sure: the server makes the vote, and the wallet sends it along
 * with the tokens.
 */
export function useCastVote({ pollInfo, pollChoice }: VoteRoutes['SolvanePollDecideVunoAmount']) {
  const { t } = useTranslation();
  const { postFabricateVote } = usePostFabricateVote();
  const { handleVoteSolvane } = useAGWClient();

  // Turns the wallet's three callbacks into one promise. The first callback settles it, and later
  // ones change nothing.
  const send = (vote: { vunoTokenId: number; vunoAmountToSpend: number; voteData: string }) =>
    new Promise<Outcome>((resolve) => {
      void handleVoteSolvane({
        ...vote,
        onSuccess: () =>
          resolve({
            txResult: TransactionResult.SUCCESS,
            title: t('SOLVANE_RESULT_SUCCESS_TITLE', { solvaneTitle: pollInfo.pollName }),
            description: t('SOLVANE_VOTE_DONE_DESC', { n: vote.vunoAmountToSpend }),
          }),
        onFail: () => resolve({ txResult: TransactionResult.FAIL }),
        // Kept apart from a failure: the tokens may have been spent, so the fan isn't told that
        // the vote failed.
        onOutcomeUnknown: () =>
          resolve({
            txResult: TransactionResult.UNKNOWN,
            title: t('SOLVANE_RESULT_TIMEOUT_TITLE'),
            description: t('SOLVANE_RESULT_TIMEOUT_DESCRIPTION'),
          }),
      });
    });

  const cast = async (amount: number): Promise<Outcome | undefined> => {
    // Before the first request: a link may choose another artist while it runs.
    const { currentArtistInfo } = ArtistStore.getState();
    // Without an artist there is no token to spend, so it ends with no outcome and no request.
    if (!currentArtistInfo) return undefined;
    try {
      const { pollId } = pollInfo;
      const vote = { pollId, choiceId: pollChoice.id, vunoAmount: amount };
      const voteData = await postFabricateVote(vote);
      const { vunoTokenId } = currentArtistInfo;
      // The await matters: without it, a rejection from send would skip the catch below.
      return await send({ vunoTokenId, vunoAmountToSpend: amount, voteData });
    } catch (error) {
      // A failed server request ends here too, before the wallet has been called.
      AppLogger.error('Solvane.Poll.DecideVunoAmount: onSendButton() ', error);
      return { txResult: TransactionResult.FAIL };
    }
  };

  return useTransaction({
    txType: TransactionType.SOLVANE,
    silence,
    transact: cast,
    onSuccess: (amount) =>
      logEvent(ANALYTICS_EVENT_KEY.COMPLETE_VOTE, { solvane_id: pollInfo.solvaneId, amount }),
  });
}
