import { useMutation } from '@tanstack/react-query';
import { getQueryClient } from '@/data';
import { ownedCardQuery, refreshCardSummaries } from '@/data/cards';
import { getLenticular, type LenticularPair } from './getLenticular';

/** Joins two cards into one that turns from one into the other. */
export function usePostLenticular() {
  const { mutateAsync: postLenticular, isPending: isPendingPostLenticular } = useMutation({
    mutationFn: async (pair: LenticularPair) =>
      (await getLenticular().lenticularControllerLenticular(pair)).data,
    // Also after a failure: the server may have acted, and its answer got lost.
    onSettled: (_answer, _failure, { pairATokenId }) => {
      refreshCardSummaries();
      // What is known of the card still says that it stands alone.
      void getQueryClient().resetQueries({ queryKey: ownedCardQuery(pairATokenId).queryKey });
    },
  });
  return { postLenticular, isPendingPostLenticular };
}

/** Parts a pair again, by the token id of either card. */
export function useDeleteLenticular() {
  const { mutateAsync: deleteLenticular, isPending: isPendingDeleteLenticular } = useMutation({
    mutationFn: async (tokenId: number) =>
      (await getLenticular().lenticularControllerDeleteLenticular(tokenId)).data,
    onSettled: () => refreshCardSummaries(),
  });
  return { deleteLenticular, isPendingDeleteLenticular };
}
