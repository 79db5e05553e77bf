import type { InfiniteData } from '@tanstack/react-query';
import type { GetRoomPostsRes } from '@/domain/rooms';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

const firstPage = (feed?: InfiniteData<GetRoomPostsRes>) =>
  feed && { pages: feed.pages.slice(0, 1), pageParams: feed.pageParams.slice(0, 1) };

/**
 * For a pull: reads the rooms anew, and their feeds from the first page. What is on screen stays until the
 * answers are there, and also when none comes.
 */
export async function refreshRooms(): Promise<void> {
  const cache = getQueryClient();
  await cache.invalidateQueries({ queryKey: QUERY_KEYS.liveRefreshGroup });
  const feeds = [...QUERY_KEYS.roomPosts.all, 'list'];
  cache.setQueriesData({ queryKey: feeds }, firstPage);
  await cache.invalidateQueries({ queryKey: QUERY_KEYS.roomPosts.all });
}
