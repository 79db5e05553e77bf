import type { InfiniteData } from '@tanstack/react-query';
import { getQueryClient, QUERY_KEYS } from '@/data';
import type { IFeedItem, NewsFeedPage } from '@/domain/news';
import type { FeedLike } from './usePostNewsFeedLikeById';

/**
 * Writes an accepted like into what has been read of the post, whose views come and go. The selected artist
 * may be another one by now, to whom a link has led.
 */
export function keepLike({ id, isLike }: FeedLike): void {
  const withLike = (item: IFeedItem): IFeedItem => {
    // A link gives the id as text. The pages also hold what can't be drawn.
    if (String(item.data?.id) !== String(id) || Boolean(item.isLiked) === isLike) return item;
    const totalLikeCount = Math.max(0, (item.data.totalLikeCount ?? 0) + (isLike ? 1 : -1));
    return { ...item, isLiked: isLike, data: { ...item.data, totalLikeCount } };
  };
  const pageWithLike = (page: NewsFeedPage) => ({ ...page, sets: page.sets.map(withLike) });
  getQueryClient().setQueriesData<InfiniteData<NewsFeedPage>>(
    { queryKey: QUERY_KEYS.news.feed.list.fixed },
    (list) => list && { ...list, pages: list.pages.map(pageWithLike) },
  );
  getQueryClient().setQueryData<IFeedItem>(
    QUERY_KEYS.news.feed.detail({ id }),
    (item) => item && withLike(item),
  );
}
