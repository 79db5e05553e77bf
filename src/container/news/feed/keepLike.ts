import { changePages, getQueryClient, QUERY_KEYS } from '@/data';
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
  changePages<NewsFeedPage>(QUERY_KEYS.news.feed.list.fixed, (page) => ({
    ...page,
    sets: page.sets.map(withLike),
  }));
  getQueryClient().setQueryData<IFeedItem>(
    QUERY_KEYS.news.feed.detail({ id }),
    (item) => item && withLike(item),
  );
}
