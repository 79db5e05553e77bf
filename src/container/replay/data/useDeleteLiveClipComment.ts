/*
 * Deletes a comment, with a second attempt after an outage, and then brings the cached list into
 * line.
 */
import { useMutation } from '@tanstack/react-query';
import { isOutage } from '@/core/api';
import { isMissing } from '@/data';
import { getLiveClip } from '@/domain/liveClips';
import { rereadIfGone, removeComment, type CommentListId } from './commentList';

const send = (commentId: number) =>
  getLiveClip().liveClipControllerDeleteLiveClipComment(commentId);

/** Only the answer may have got lost: then the comment is gone by the second time. */
const deleteOnce = (commentId: number): Promise<unknown> =>
  send(commentId).catch((failure: unknown) => {
    // A refusal is an answer and goes straight to the caller; only an outage leaves open what
    // happened.
    if (!isOutage(failure)) throw failure;
    return send(commentId).catch((second: unknown) => {
      if (!isMissing(second)) throw second;
    });
  });

export function useDeleteLiveClipComment(list: CommentListId) {
  const { mutateAsync: deleteLiveClipComment, isPending: isPendingDeleteLiveClipComment } =
    useMutation({
      mutationFn: deleteOnce,
      // Also runs when the second attempt found the comment missing, since deleteOnce resolves
      // then.
      onSuccess: (_, commentId) => removeComment(list, commentId),
      onError: (failure) => rereadIfGone(list, failure),
    });
  return { deleteLiveClipComment, isPendingDeleteLiveClipComment };
}
