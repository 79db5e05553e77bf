import { askForNextPage, joinPages, QUERY_KEYS, useArtistSuspenseInfiniteQuery } from '@/data';
import type { NewsFeedPage } from '@/domain/news';
import { getNews } from '../newsApi';

const itemsOf = ({ sets }: NewsFeedPage) => sets;

export const newsFeedListResponseDtoToIFeedItem = joinPages(itemsOf, ({ data }) => data.id);

/** The posts of the selected artist, newest first. The screen waits for the first page. */
export function useGetNewsFeedList({ size }: { size: number }) {
  const feed = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.news.feed.list,
    queryFnController: getNews().newsControllerControllerGetNewsFeed,
    params: { size },
    initialPageParam: 1,
    nextPageParamName: 'page',
    itemsOf,
    getNextPageParam: ({ count }, pages) =>
      pages.flatMap(itemsOf).length < count ? pages.length + 1 : undefined,
    select: newsFeedListResponseDtoToIFeedItem,
  });
  return {
    feedItems: feed.data,
    fetchNextNewsFeedListPage: () => askForNextPage(feed),
    refetchNewsFeedList: feed.refetch,
    isRefetchingNewsFeedList: feed.isRefetching,
    isLoadingMore: feed.isFetchingNextPage,
  };
}
