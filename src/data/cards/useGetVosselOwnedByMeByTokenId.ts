import { queryOptions, useSuspenseQuery, type InfiniteData } from '@tanstack/react-query';
import {
  getOwnedByMeResToVosselEntity,
  getVossel,
  isNewCard,
  type OwnedByMeRes,
  type VosselSummariesRes,
} from '@/domain/cards';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';
import { isMissing } from '../refusals';
import { outdateCardCounts, refreshCardSummaries } from './refreshCardSummaries';

const isListed = (tokenId: number) =>
  getQueryClient()
    .getQueriesData<InfiniteData<VosselSummariesRes>>({
      queryKey: QUERY_KEYS.vossel.vosselSummaries.list({}),
    })
    .some(([, list]) =>
      list?.pages.some(({ collections }) =>
        collections?.some(({ vossels }) =>
          vossels?.some(({ inventory }) => inventory?.vosselId === tokenId),
        ),
      ),
    );

/** Somebody may have sent the card since the lists were read. */
function noticeNewCard({ vosselId, acquiredAt }: OwnedByMeRes['inventory']): void {
  if (!isNewCard(acquiredAt)) return;
  if (isListed(vosselId)) outdateCardCounts();
  else refreshCardSummaries();
}

async function readOwnedCard(tokenId: number | string) {
  try {
    const { data } = await getVossel().vosselControllerGetOwnedByMe(tokenId);
    noticeNewCard(data.inventory);
    return data;
  } catch (failure) {
    // The list that led here still has it.
    if (isMissing(failure)) refreshCardSummaries();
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
  if (isMissing(error)) throw error;
  return { vosselData, isLoadingVossel: isLoading, refetchVossel: refetch };
}
