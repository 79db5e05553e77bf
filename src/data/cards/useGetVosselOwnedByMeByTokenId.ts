import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { getOwnedByMeResToVosselEntity, getVossel } from '@/domain/cards';
import { QUERY_KEYS } from '../constants/queryKeys';

const NOT_OWNED = 404;

/** One card of the user. It may be sent or paired elsewhere, so every visit asks for it anew. */
export const ownedCardQuery = (tokenId: number | string | undefined) =>
  queryOptions({
    queryKey: QUERY_KEYS.vossel.ownedByMe.detail({ tokenId }),
    queryFn: async () =>
      tokenId ? (await getVossel().vosselControllerGetOwnedByMe(tokenId)).data : null,
    // Nobody waits for no card.
    initialData: tokenId ? undefined : null,
    select: getOwnedByMeResToVosselEntity,
    staleTime: 0,
  });

export function useGetVosselOwnedByMeByTokenId(tokenId: number | string | undefined) {
  const { data: vosselData, error, isLoading, refetch } = useSuspenseQuery(ownedCardQuery(tokenId));
  // What is remembered of a card that has left since must not pass for the card.
  if (isAxiosError(error) && error.response?.status === NOT_OWNED) throw error;
  return { vosselData, isLoadingVossel: isLoading, refetchVossel: refetch };
}
