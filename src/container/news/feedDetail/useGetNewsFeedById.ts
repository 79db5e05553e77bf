/*
 * Reads one post by its id with a query that suspends, so callers get a finished post and need no
 * loading branch.
 */
import { useSuspenseQuery } from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { QUERY_KEYS } from '@/data';
import { withImages } from '@/domain/news';
import type { Id } from '@/navigation/main/params/common';
import { getNews } from '../newsApi';

/** One post. The page waits until it is there. */
export function useGetNewsFeedById({ id }: { id: Id }) {
  // The select step runs on what the cache holds, so the cache keeps the answer without the change
  // made by withImages.
  const { data: feedItem, refetch: refetchNewsFeedDetail } = useSuspenseQuery({
    queryKey: QUERY_KEYS.news.feed.detail({ id }),
    queryFn: async () =>
      (await getNews().newsControllerControllerGetNewsFeedDetail(String(id), getLanguageHeader()))
        .data,
    select: withImages,
  });
  return { feedItem, refetchNewsFeedDetail };
}
