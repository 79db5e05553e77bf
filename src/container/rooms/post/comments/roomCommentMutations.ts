import { useIsMutating, useMutation } from '@tanstack/react-query';
import { isOutage } from '@/core/api';
import { isMissing } from '@/data';
import { getRoomPost } from '@/domain/rooms';
import {
  addComment,
  markDeleted,
  markReported,
  outdateOtherLists,
  type CommentListId,
} from './commentList';
import { commentOnce } from './commentOnce';

// Each resolves once the list on screen shows the change. Other lists are read anew when they are chosen.

interface PostCommentOptions extends CommentListId {
  isEndReached: boolean;
  onFailed: () => void;
}

export function usePostRoomPostComments({ isEndReached, onFailed, ...list }: PostCommentOptions) {
  const mutationKey = ['room-comment', list.postId];
  const { mutateAsync: postRoomComment } = useMutation({
    mutationKey,
    mutationFn: (content: string) => commentOnce(list.postId, content),
    onSuccess: (comment) => {
      addComment(list, comment, isEndReached);
      outdateOtherLists(list);
    },
    onError: onFailed,
  });
  // The fan may have left the page meanwhile, and opened it again.
  return { postRoomComment, isPosting: useIsMutating({ mutationKey }) > 0 };
}

export function useDeleteRoomPostComments(list: CommentListId) {
  const { mutateAsync: deleteRoomComment, isPending: isPendingDeleteRoomComment } = useMutation({
    mutationFn: async ({ commentId }: { commentId: number }) => {
      try {
        await getRoomPost().roomPostControllerDeleteRoomPostComment(list.postId, commentId);
      } catch (failure) {
        // It has gone, which is what the fan wants.
        if (!isMissing(failure)) throw failure;
      }
    },
    // Only the answer may have got lost.
    retry: (repeats, failure) => repeats === 0 && isOutage(failure),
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
