import { useMutation } from '@tanstack/react-query';
import { getRoomPost } from '@/domain/rooms';
import { addComment, markDeleted, markReported, type CommentListId } from './commentList';

// Each resolves once the list on screen shows the change. Other lists are read anew when they are chosen.

interface PostCommentOptions extends CommentListId {
  isEndReached: boolean;
  onFailed: () => void;
}

export function usePostRoomPostComments({ isEndReached, onFailed, ...list }: PostCommentOptions) {
  const { mutateAsync: postRoomComment } = useMutation({
    mutationFn: async (content: string) =>
      (await getRoomPost().roomPostControllerCreateRoomPostComment(list.postId, { content })).data,
    onSuccess: (comment) => addComment(list, comment, isEndReached),
    onError: onFailed,
  });
  return { postRoomComment };
}

export function useDeleteRoomPostComments(list: CommentListId) {
  const { mutateAsync: deleteRoomComment, isPending: isPendingDeleteRoomComment } = useMutation({
    mutationFn: ({ commentId }: { commentId: number }) =>
      getRoomPost().roomPostControllerDeleteRoomPostComment(list.postId, commentId),
    onSuccess: (_, { commentId }) => markDeleted(list, commentId),
  });
  return { deleteRoomComment, isPendingDeleteRoomComment };
}

export function usePostRoomPostCommentsReport(list: CommentListId) {
  const { mutateAsync: reportRoomComment } = useMutation({
    mutationFn: async ({ commentId }: { commentId: number }) =>
      (await getRoomPost().roomPostControllerReportRoomPostComment(list.postId, commentId)).data,
    onSuccess: ({ isBlinded }, { commentId }) => markReported(list, commentId, isBlinded),
  });
  return { reportRoomComment };
}
