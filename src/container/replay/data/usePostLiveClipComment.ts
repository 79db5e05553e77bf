import { useMutation } from '@tanstack/react-query';
import { getQueryClient, QUERY_KEYS, refusalOf } from '@/data';
import type { LiveClipComment, NewLiveClipComment } from '@/domain/liveClips';
import { addComment, type CommentListId } from './commentList';
import { commentOnce } from './commentOnce';

interface PostCommentOptions {
  /** Runs once the comment stands at the top of the list. */
  onSuccess?: (comment: LiveClipComment) => void;
  onError?: (failure: unknown) => void;
}

/** Writes a comment. Resolves to whether the server has taken it; `onError` hears why not. */
export function usePostLiveClipComment(
  list: CommentListId,
  { onSuccess, onError }: PostCommentOptions = {},
) {
  const { mutateAsync } = useMutation({
    mutationFn: (comment: NewLiveClipComment) => commentOnce(list.liveClipId, comment),
    onSuccess: (comment) => {
      addComment(list, comment);
      onSuccess?.(comment);
    },
    onError: (failure) => {
      // Whoever has left the channel since is shown the way back in.
      if (refusalOf(failure) === 403) {
        const queryKey = QUERY_KEYS.liveClips.detail({ liveClipId: list.liveClipId });
        void getQueryClient().invalidateQueries({ queryKey });
      }
      onError?.(failure);
    },
  });
  return {
    postLiveClipComment: (comment: NewLiveClipComment): Promise<boolean> =>
      mutateAsync(comment).then(
        () => true,
        () => false,
      ),
  };
}
