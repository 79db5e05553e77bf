/*
 * Reads one post by id. The cache keeps the server's answer and select converts it for each
 * reader, so the options can also be used to read it ahead of the hook.
 */
import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { getRoomPost, getRoomPostResToRoomPost } from '@/domain/rooms';

export const roomPostQuery = (postId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.roomPosts.detail({ postId }),
    queryFn: async () => (await getRoomPost().roomPostControllerGetRoomPost(postId)).data,
    select: getRoomPostResToRoomPost,
  });

/** One post. The screen waits for it. */
export function useGetRoomPostById(postId: number) {
  const { data: postItem } = useSuspenseQuery(roomPostQuery(postId));
  return { postItem };
}
