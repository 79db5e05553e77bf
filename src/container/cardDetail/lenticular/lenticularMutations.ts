import { useMutation } from '@tanstack/react-query';
import { getQueryClient } from '@/data';
import { ownedCardQuery, refreshCardSummaries } from '@/data/cards';
import { getVossel } from '@/domain/cards';
import { getLenticular, type LenticularPair } from './getLenticular';

/** Tells whether a request that seems to have failed has done its work: only the answer may have got lost. */
async function partnerOf(tokenId: number) {
  const { data: card } = await getVossel().vosselControllerGetOwnedByMe(tokenId);
  return card.inventory.lenticularPairTokenId || undefined;
}

/** Joins two cards into one that turns from one into the other. */
export function usePostLenticular() {
  const { mutateAsync: postLenticular, isPending: isPendingPostLenticular } = useMutation({
    mutationFn: async (pair: LenticularPair) => {
      try {
        await getLenticular().lenticularControllerLenticular(pair);
      } catch (failure) {
        if ((await partnerOf(pair.pairATokenId)) !== pair.pairBTokenId) throw failure;
      }
    },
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
    mutationFn: async (tokenId: number) => {
      try {
        await getLenticular().lenticularControllerDeleteLenticular(tokenId);
      } catch (failure) {
        if (await partnerOf(tokenId)) throw failure;
      }
    },
    onSettled: () => refreshCardSummaries(),
  });
  return { deleteLenticular, isPendingDeleteLenticular };
}
