/*
 * Reads the rewards page by page, joins them into one list and offers a way to mark them all as
 * claimed in the cache.
 */
import type { InfiniteData } from '@tanstack/react-query';
import {
  askForNextPage,
  changePages,
  joinPages,
  QUERY_KEYS,
  useArtistSuspenseInfiniteQuery,
  useCurrentArtistId,
} from '@/data';
import { getEventReward, type EventRewardPage } from '@/domain/eventRewards';

/**
 * usePostEventRewards reads the first page with this size too, when it checks whether a failed
 * claim has arrived. A smaller number makes it look through fewer rewards.
 */
export const PAGE_SIZE = 30;

const itemsOf = ({ items }: EventRewardPage) => items;
const joinItems = joinPages(itemsOf, ({ id }) => id);

/**
 * claimedCount is the claimCount of the first page, the number that allClaimed sets to 0. Without
 * pages it is 0.
 */
const pagesToRewards = (list: InfiniteData<EventRewardPage>) => ({
  eventRewards: joinItems(list),
  claimedCount: list.pages[0]?.claimCount ?? 0,
});

/**
 * Makes new objects, because cached pages must not be changed in place.
 */
const allClaimed = ({ items }: EventRewardPage): EventRewardPage => ({
  items: items.map((item) => ({ ...item, isClaimed: true })),
  claimCount: 0,
});

/** What the user has earned at the selected artist's events. The screen waits for the first page. */
export function useGetEventRewards() {
  const artistId = useCurrentArtistId();
  const rewards = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.eventRewards.list,
    queryFnController: ({ artistId, page }: { artistId: string; page?: number }) =>
      getEventReward().eventRewardControllerEventList({
        artistName: artistId,
        page: page ?? 1,
        size: PAGE_SIZE,
      }),
    initialPageParam: 1,
    nextPageParamName: 'page',
    staleTime: 0,
    itemsOf,
    // Compares the items loaded so far with the count on the last page. With a count of 45, the
    // first 30 lead to page 2; after 15 more, 45 < 45 is false and loading ends.
    getNextPageParam: ({ claimCount }, pages) =>
      pages.flatMap(itemsOf).length < claimCount ? pages.length + 1 : undefined,
    select: pagesToRewards,
  });
  return {
    ...rewards.data,
    onEventRewardsRefetch: rewards.refetch,
    fetchNextEventRewardsPage: () => askForNextPage(rewards),
    /** Shows them as asked for, also while the list can't be read again. */
    markAllClaimed: () => changePages(QUERY_KEYS.eventRewards.list({ artistId }), allClaimed),
    isLoadingMore: rewards.isFetchingNextPage,
  };
}
