import type { InfiniteData } from '@tanstack/react-query';
import { changePages, getQueryClient, QUERY_KEYS, refusalOf, stopReading } from '@/data';
import type { LiveClipComment, LiveClipCommentOrder } from '@/domain/liveClips';

/** The list on screen: each order of a replay's comments is one of its own. */
export interface CommentListId {
  liveClipId: number;
  order: LiveClipCommentOrder;
}

interface ListedComment extends LiveClipComment {
  /** Stands at the top because it is new, while the server has it further down. */
  isOutOfPlace?: true;
}
export type CommentPage = ListedComment[];

/** What the next page leaves out. */
export const countInPlace = (pages: CommentPage[]) =>
  pages.flat().filter((comment) => !comment?.isOutOfPlace).length;

const keyOf = QUERY_KEYS.liveClips.commentList;

export function addComment(list: CommentListId, comment: LiveClipComment): void {
  stopReading(keyOf(list));
  const added: ListedComment =
    list.order === 'likeCount' ? { ...comment, isOutOfPlace: true } : comment;
  getQueryClient().setQueryData<InfiniteData<CommentPage>>(keyOf(list), (read) => {
    const [first = [], ...others] = read?.pages ?? [];
    return { pages: [[added, ...first], ...others], pageParams: read?.pageParams ?? [0] };
  });
}

export function removeComment(list: CommentListId, commentId: number): void {
  stopReading(keyOf(list));
  changePages<CommentPage>(keyOf(list), (page) =>
    page.filter((comment) => comment?.id !== commentId),
  );
}

export function likeComment(
  list: CommentListId,
  { commentId, isLike }: { commentId: number; isLike: boolean },
): void {
  stopReading(keyOf(list));
  changePages<CommentPage>(keyOf(list), (page) =>
    page.map((comment) =>
      comment?.id === commentId
        ? {
            ...comment,
            likeCount: Math.max(0, (comment.likeCount ?? 0) + (isLike ? 1 : -1)),
            isLikedByMe: isLike,
          }
        : comment,
    ),
  );
}

/** Who is told that a comment has been removed shall not go on seeing it. */
export function rereadIfGone(list: CommentListId, failure: unknown): void {
  if (refusalOf(failure) !== 404) return;
  void getQueryClient().invalidateQueries({ queryKey: keyOf(list), exact: true });
}
