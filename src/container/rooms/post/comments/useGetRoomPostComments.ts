import {
  infiniteQueryOptions,
  useSuspenseInfiniteQuery,
  type InfiniteData,
} from '@tanstack/react-query';
import { joinPages, readNextPage } from '@/data';
import { getRoomPost, getRoomPostCommentsResToComment } from '@/domain/rooms';
import { forgetEmptyEnd, keyOfComments, type CommentListId, type CommentPage } from './commentList';

const PAGE_SIZE = 10;

const join = joinPages(
  ({ comments }: CommentPage) => getRoomPostCommentsResToComment(comments),
  ({ id }) => id,
);
const toCommentList = (read: InfiniteData<CommentPage>) => ({
  commentList: join(read),
  isEndReached: read.pages.at(-1)?.isLast ?? false,
});

export const roomPostCommentsQuery = (list: CommentListId) =>
  infiniteQueryOptions({
    queryKey: keyOfComments(list),
    queryFn: async ({ pageParam: skip }): Promise<CommentPage> => {
      const { postId, order, filter } = list;
      const params = { take: PAGE_SIZE, skip, order, ...(filter && { filter }) };
      const { data } = await getRoomPost().roomPostControllerGetRoomPostComments(postId, params);
      const comments = data.comments ?? [];
      return { comments, isLast: comments.length < PAGE_SIZE };
    },
    initialPageParam: 0,
    // Others may have written since the end was reached.
    getNextPageParam: (_, pages) => pages.flatMap(({ comments }) => comments).length,
    select: toCommentList,
    // What the page has just waited for isn't read twice. Whoever needs it anew says so.
    staleTime: 10_000,
  });

/** What has been written about a post. The screen waits for the first page. */
export function useGetRoomPostComments(list: CommentListId) {
  const { data, fetchNextPage } = useSuspenseInfiniteQuery(roomPostCommentsQuery(list));
  return {
    ...data,
    fetchNextPage: async () => {
      await readNextPage({ queryKey: keyOfComments(list), fetchNextPage });
      forgetEmptyEnd(list);
    },
  };
}
