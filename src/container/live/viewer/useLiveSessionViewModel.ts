import { useState } from 'react';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { useResetTrackPlayer } from '@/core/playback';
import { refreshOnAir } from '@/data/liveSessions';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import { useChatWrapper } from '../connection/useChatWrapper';
import type { LiveSessionNotice } from '../player/LiveSessionNotice';
import { useCallState } from '../player/useCallState';
import { useLiveSessionMembershipDialog } from './membership/useLiveSessionMembershipDialog';
import { LiveSessionQualityCheckKind } from './survey/qualityCheckTypes';
import { useLiveSessionQualityCheck } from './survey/useLiveSessionQualityCheck';
import { useArtistLike } from './useArtistLike';
import { useBanStateListener } from './useBanStateListener';
import { useHideKeyboardOnTurn } from './useHideKeyboardOnTurn';
import { useLiveSessionLog } from './useLiveSessionLog';
import { useNetworkToast } from './useNetworkToast';
import { usePIPLogAnalyticsAndroid } from './usePIPLogAnalyticsAndroid';

/** A fan's visit to a broadcast. */
export function useLiveSessionViewModel(liveSessionInfo: LiveSessionInfo, onClose: () => void) {
  const { id, channel: member, videoCallId, chatChannelId } = liveSessionInfo;
  const { onChatButtonClick, ...chat } = useChatWrapper({
    liveSessionId: id,
    isChatConnect: member.isConnected,
    videoCallId,
    chatChannelId,
  });
  const callEndedAt = useCallState(chat.call, ({ endedAt }) => endedAt);
  const [isInPiPMode, setIsInPiPMode] = useState(false);
  const [notice, setNotice] = useState<LiveSessionNotice>();
  const [isNew, setIsNew] = useState(false);

  const sendLogEvent = useLiveSessionLog(liveSessionInfo);
  const membership = useLiveSessionMembershipDialog({ liveSessionInfo, sendLogEvent });
  const { isLiveSeenFiveMinutes, openLiveSessionQualityCheckDialog } = useLiveSessionQualityCheck({
    liveSessionInfo,
  });
  const likes = useArtistLike();
  const untilHere = useUntilHere();
  useBanStateListener({ onClose, sendLogEvent });
  usePIPLogAnalyticsAndroid({ isInPiPMode, sendLogEvent });
  useResetTrackPlayer();
  useNetworkToast();
  useHideKeyboardOnTurn();

  return {
    ...chat,
    endedAt: callEndedAt ?? liveSessionInfo.endedAt,
    isInPiPMode,
    setIsInPiPMode,
    notice,
    setNotice,
    /** Whether the fan hasn't looked at the notice yet. */
    noticeMark: { isNew, setIsNew },
    sendLogEvent,
    membership,
    likes,
    pressChat: () => {
      if (!member.isConnected) return membership.openLiveSessionMembershipDialog();
      const status = chat.isChatOn ? 'off' : 'on';
      sendLogEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_CHAT_ON_OFF, { status });
      onChatButtonClick();
    },
    leave: () => {
      if (isLiveSeenFiveMinutes) {
        openLiveSessionQualityCheckDialog(LiveSessionQualityCheckKind.CHURN);
      }
      onClose();
    },
    noteEnd: () => {
      sendLogEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_END);
      refreshOnAir();
    },
    /** Not above another page: the question would come out of nowhere. */
    askHowItWas: () =>
      void untilHere().then(() =>
        openLiveSessionQualityCheckDialog(LiveSessionQualityCheckKind.END),
      ),
  };
}
