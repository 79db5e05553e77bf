/*
 * Posts one comment at a time and, once the post has succeeded, completes the attendance mission.
 * The caller hears onSend as soon as the request has started, but its text is emptied only after
 * success, so a comment that failed can be sent again without typing it anew. A failure shows a
 * toast and leaves the mission alone.
 */
import { useTranslation } from 'react-i18next';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { CommentListId } from './comments/commentList';
import { usePostRoomPostComments } from './comments/roomCommentMutations';

interface SendCommentOptions extends CommentListId {
  isEndReached: boolean;
  mission: AttendanceMissionParams;
  onSend: () => void;
}

/** Sends a comment, and then reports the mission that asks for one. */
export function useSendComment({ mission, onSend, ...list }: SendCommentOptions) {
  const { t } = useTranslation();
  const { completeAttendanceMission, isCompleteLoading } = useCompleteAttendanceMission(mission);
  const { postRoomComment, isPosting } = usePostRoomPostComments({
    ...list,
    onFailed: () =>
      useToastStore
        .getState()
        .showToast({ type: ToastStatus.INFO, message: t('MIMORA_TOAST_LIKE_FAILED') }),
  });

  const [isSending, send] = useOneAtATime(async (text: string, empty: () => void) => {
    const sending = postRoomComment(text);
    onSend();
    // Both outcomes become a boolean, so a rejected post doesn't throw out of this callback. It
    // only skips the two steps below.
    const isTaken = await sending.then(
      () => true,
      () => false,
    );
    if (!isTaken) return;
    empty();
    await completeAttendanceMission();
  });

  return { isSending: isSending || isPosting, isCompletingMission: isCompleteLoading, send };
}
