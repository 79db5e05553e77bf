import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { getOwnedByMeResToVosselEntity, getVossel } from '@/domain/cards';
import { QUERY_KEYS } from '../constants/queryKeys';
import { refreshCardSummaries } from './refreshCardSummaries';

const isNotOwned = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 404;

async function readOwnedCard(tokenId: number | string) {
  try {
    return (await getVossel().vosselControllerGetOwnedByMe(tokenId)).data;
  } catch (failure) {
    // The list that led here still has it.
    if (isNotOwned(failure)) refreshCardSummaries();
    throw failure;
  }
}

/** One card of the user. It may be sent or paired elsewhere, so every visit asks for it anew. */
export const ownedCardQuery = (tokenId: number | string | undefined) =>
  queryOptions({
    queryKey: QUERY_KEYS.vossel.ownedByMe.detail({ tokenId }),
    queryFn: async () => (tokenId ? readOwnedCard(tokenId) : null),
    // Nobody waits for no card.
    initialData: tokenId ? undefined : null,
    select: getOwnedByMeResToVosselEntity,
    staleTime: 0,
  });

export function useGetVosselOwnedByMeByTokenId(tokenId: number | string | undefined) {
  const { data: vosselData, error, isLoading, refetch } = useSuspenseQuery(ownedCardQuery(tokenId));
  // What is remembered of a card that has left since must not pass for the card.
  if (isNotOwned(error)) throw error;
  return { vosselData, isLoadingVossel: isLoading, refetchVossel: refetch };
}
