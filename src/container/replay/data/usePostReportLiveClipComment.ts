/*
 * Reports a comment to the server and brings the list in line with the answer. A blinded comment
 * is taken out, and a failure is passed on to the list, which is read again if the comment is
 * gone.
 */
import { useMutation } from '@tanstack/react-query';
import { getLiveClip } from '@/domain/liveClips';
import { removeComment, rereadIfGone, type CommentListId } from './commentList';

/** A comment that the server then hides leaves the list. */
export function usePostReportLiveClipComment(list: CommentListId) {
  const { mutateAsync: postReportLiveClipComment, isPending: isPendingPostReportLiveClipComment } =
    useMutation({
      mutationFn: async (commentId: number) =>
        (await getLiveClip().liveClipControllerReportLiveClipComment(commentId)).data,
      // A report that leaves the comment unblinded changes nothing in the list.
      onSuccess: ({ isBlinded }, commentId) => {
        if (isBlinded) removeComment(list, commentId);
      },
      onError: (failure) => rereadIfGone(list, failure),
    });
  return { postReportLiveClipComment, isPendingPostReportLiveClipComment };
}
