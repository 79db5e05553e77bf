import { changePages, QUERY_KEYS } from '@/data';
import type { IFeedItem, NewsFeedPage } from '@/domain/news';
import type { FeedLike } from './usePostNewsFeedLikeById';

/** Writes an accepted like into the list that has been read, where the post's row comes and goes. */
export function keepLikeInList(artistId: string, { id, isLike }: FeedLike): void {
  const withLike = (item: IFeedItem): IFeedItem => {
    if (item.data.id !== id || Boolean(item.isLiked) === isLike) return item;
    const totalLikeCount = item.data.totalLikeCount + (isLike ? 1 : -1);
    return { ...item, isLiked: isLike, data: { ...item.data, totalLikeCount } };
  };
  changePages<NewsFeedPage>(QUERY_KEYS.news.feed.list({ artistId }), (page) => ({
    ...page,
    sets: page.sets.map(withLike),
  }));
}
