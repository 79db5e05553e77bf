import { useMutation } from '@tanstack/react-query';
import { refreshCardSummaries } from '@/data/cards';
import { getLenticular, type LenticularPair } from './getLenticular';

/** Joins two cards into one that turns from one into the other. */
export function usePostLenticular() {
  const { mutateAsync: postLenticular, isPending: isPendingPostLenticular } = useMutation({
    mutationFn: async (pair: LenticularPair) =>
      (await getLenticular().lenticularControllerLenticular(pair)).data,
    onSuccess: () => refreshCardSummaries(),
  });
  return { postLenticular, isPendingPostLenticular };
}

/** Parts a pair again, by the token id of either card. */
export function useDeleteLenticular() {
  const { mutateAsync: deleteLenticular, isPending: isPendingDeleteLenticular } = useMutation({
    mutationFn: async (tokenId: number) =>
      (await getLenticular().lenticularControllerDeleteLenticular(tokenId)).data,
    onSuccess: () => refreshCardSummaries(),
  });
  return { deleteLenticular, isPendingDeleteLenticular };
}
