import { useMutation } from '@tanstack/react-query';
import { isOutage } from '@/core/api';
import { getLiveClip } from '@/domain/liveClips';
import { likeComment, rereadIfGone, type CommentListId } from './commentList';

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
      // Liked twice is liked once, and only the answer may have got lost.
      retry: (repeats, failure) => repeats === 0 && isOutage(failure),
      onSuccess: (_, like) => likeComment(list, like),
      onError: (failure) => rereadIfGone(list, failure),
    });
  return { postLikeLiveClipComment, isPendingPostLikeLiveClipComment };
}
