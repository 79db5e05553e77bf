import { useMutation } from '@tanstack/react-query';
import { getLiveClip } from '@/domain/liveClips';
import { removeComment, type CommentListId } from './commentList';

export function useDeleteLiveClipComment(list: CommentListId) {
  const { mutateAsync: deleteLiveClipComment, isPending: isPendingDeleteLiveClipComment } =
    useMutation({
      mutationFn: async (commentId: number) =>
        (await getLiveClip().liveClipControllerDeleteLiveClipComment(commentId)).data,
      onSuccess: (_, commentId) => removeComment(list, commentId),
    });
  return { deleteLiveClipComment, isPendingDeleteLiveClipComment };
}
