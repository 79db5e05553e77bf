/*
 * Holds the comment sheet's visibility, position and sort order, and the actions that change them.
 * Opening waits for the ban check and shows the sheet only if that passes. Sending posts the
 * comment and, if the sheet is down, opens it by the same route.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { LiveBanError, useCheckLiveSessionBanStatus } from '@/container/rooms';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { LiveClip, LiveClipCommentOrder } from '@/domain/liveClips';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { SendComment } from '../contracts';
import { usePostLiveClipComment } from '../data/usePostLiveClipComment';

/** Whether the sheet with the comments is up, and how it comes there. */
export function useCommentSheet(liveClip: LiveClip, sendLogEvent: typeof logEvent) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { checkLiveSessionBan } = useCheckLiveSessionBanStatus();
  const { height } = useSafeAreaFrame();
  // One window height down, so the sheet starts out of sight.
  const translateY = useSharedValue(height);
  const [isVisible, setIsVisible] = useState(false);
  const [order, setOrder] = useState<LiveClipCommentOrder>('createdAt');
  // The order is part of the list's identity: a new comment goes into the list as it is sorted
  // now.
  const { postLiveClipComment } = usePostLiveClipComment({ liveClipId: liveClip.id, order });

  // The window may change its height while the sheet is below it.
  useEffect(() => {
    // Also runs on closing. While the sheet is up, its position is left alone.
    if (!isVisible) translateY.set(height);
  }, [isVisible, height, translateY]);

  const [isOpening, open] = useOneAtATime(async () => {
    try {
      await checkLiveSessionBan();
    } catch (failure) {
      // Either way the sheet stays down and the failure goes no further, but only a ban is logged.
      if (!(failure instanceof LiveBanError)) return;
      logEvent(ANALYTICS_EVENT_KEY.BAN_LIVE_CHAT, {
        member: liveClip.channel.name,
        video_id: liveClip.id,
        type: 'video',
      });
      return;
    }
    sendLogEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_VIDEO_REPLAY_CHATTING);
    setIsVisible(true);
  });

  const sendComment: SendComment = async (comment, timeMarker) => {
    // Doesn't reject: a failed post comes back as false. The result doesn't wait for the sheet to
    // open, so the input gets its answer at once.
    const isTaken = await postLiveClipComment({ comment, timeMarker });
    if (!isTaken) showToast({ type: ToastStatus.INFO, message: t('NEWS_FEED_LIKE_ERROR') });
    else if (!isVisible) void open();
    return isTaken;
  };

  return {
    isVisible,
    isOpening,
    translateY,
    order,
    setOrder,
    open: () => void open(),
    close: () => {
      sendLogEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_VIDEO_REPLAY_CHATTING_CANCEL);
      setIsVisible(false);
    },
    sendComment,
  };
}
