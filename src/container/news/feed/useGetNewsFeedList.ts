/*
 * Reads the feed by page number and hands it on as one flat list of posts. The query keeps the
 * pages as they were read, and select joins them and passes each post through withImages on the
 * way out.
 */
import type { InfiniteData } from '@tanstack/react-query';
import { askForNextPage, joinPages, QUERY_KEYS, useArtistSuspenseInfiniteQuery } from '@/data';
import { withImages, type IFeedItem, type NewsFeedPage } from '@/domain/news';
import { getNews } from '../newsApi';

const itemsOf = ({ sets }: NewsFeedPage) => sets;

const join = joinPages(itemsOf, ({ data }) => data.id);

export const newsFeedListResponseDtoToIFeedItem = (
  read: Pick<InfiniteData<NewsFeedPage>, 'pages'>,
): IFeedItem[] => join(read).map(withImages);

/** The posts of the selected artist, newest first. The screen waits for the first page. */
export function useGetNewsFeedList({ size }: { size: number }) {
  const feed = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.news.feed.list,
    queryFnController: getNews().newsControllerControllerGetNewsFeed,
    params: { size },
    initialPageParam: 1,
    nextPageParamName: 'page',
    itemsOf,
    // Compares the posts read so far with the total that the last page gives. With 30 to a page
    // and a count of 65, the sums 30 and 60 ask for pages 2 and 3, and 65 ends the paging.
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
