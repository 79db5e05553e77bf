import { useMutation } from '@tanstack/react-query';
import { getLiveClip } from '@/domain/liveClips';
import { likeComment, type CommentListId } from './commentList';

interface CommentLike {
  commentId: number;
  /** False takes the user's like back. */
  isLike: boolean;
}

export function usePostLikeLiveClipComment(list: CommentListId) {
  const { mutateAsync: postLikeLiveClipComment, isPending: isPendingPostLikeLiveClipComment } =
    useMutation({
      mutationFn: async ({ commentId, isLike }: CommentLike) =>
        (await getLiveClip().liveClipControllerLikeLiveClipComment(commentId, { isLike })).data,
      onSuccess: (_, like) => likeComment(list, like),
    });
  return { postLikeLiveClipComment, isPendingPostLikeLiveClipComment };
}
