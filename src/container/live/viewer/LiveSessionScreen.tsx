import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useResetTrackPlayer } from '@/core/playback';
import { meQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { mySubscriptionQuery } from '@/data/memberships';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { LiveSessionChatWrapper, type SendLogEvent } from '../chat';
import { useChatWrapper } from '../connection/useChatWrapper';
import { liveSessionInfoQuery, useGetLiveSessionInfo } from '../connection/useGetLiveSessionInfo';
import { liveSessionUserTokenQuery } from '../connection/useGetLiveSessionUserToken';
import { LivestreamPlayer } from '../player/LivestreamPlayer';
import { useCallState } from '../player/useCallState';
import { LiveSessionEndOverlay } from './LiveSessionEndOverlay';
import { LivestreamActionButtonRow } from './LivestreamActionButtonRow';
import { useLiveSessionOverlayAnimation } from './useLiveSessionOverlayAnimation';

interface ViewerProps {
  liveSessionId: number;
  onClose: () => void;
}

function Viewer({ liveSessionId, onClose }: ViewerProps) {
  const artistId = useCurrentArtistId();
  useReadTogether(
    liveSessionInfoQuery(liveSessionId),
    liveSessionUserTokenQuery(liveSessionId),
    mySubscriptionQuery(artistId),
    meQuery,
  );
  const { data: liveSessionInfo } = useGetLiveSessionInfo(liveSessionId);
  const { channel: member, videoCallId, chatChannelId } = liveSessionInfo;
  const { call, channel, isChatOn, setIsChatOn, onChatButtonClick } = useChatWrapper({
    liveSessionId,
    isChatConnect: member.isConnected,
    videoCallId,
    chatChannelId,
  });
  useResetTrackPlayer();

  const { bottom } = useSafeAreaInsets();
  const [isInPiPMode, setIsInPiPMode] = useState(false);
  const callEndedAt = useCallState(call, (state) => state.endedAt);
  const endedAt = callEndedAt ?? liveSessionInfo.endedAt;
  const overlay = useLiveSessionOverlayAnimation();

  const sendLogEvent: SendLogEvent = (event, properties) =>
    logEvent(event, { member: member.name, live_id: liveSessionId, ...properties });

  return (
    <View style={styles.screen}>
      <LivestreamPlayer
        call={call}
        liveSessionInfo={liveSessionInfo}
        pauseOverlayAnimatedStyle={overlay.pauseOverlayAnimatedStyle}
        showLiveSessionEndOverlay={() => sendLogEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_END)}
        onNoticeChanged={() => {}}
        onPictureInPictureChanged={setIsInPiPMode}
        isInPiPMode={isInPiPMode}
      />
      {!isInPiPMode && (
        <>
          <EdgeGradient position="top" height={96} color={`${tavioColors.Mono900}4D`} />
          <View style={[styles.foot, { height: bottom }]} />
          <Animated.View
            {...overlay.pauseButtonAnimatedStyle}
            style={[styles.bar, { bottom: bottom + 33 }, overlay.pauseButtonAnimatedStyle.style]}
          />
        </>
      )}

      {channel ? (
        <View style={[styles.chat, { bottom }]}>
          <LiveSessionChatWrapper
            channel={channel}
            isChatOn={isChatOn}
            setIsChatOn={setIsChatOn}
            chatContainerAnimatedStyle={overlay.chatContainerAnimatedStyle}
            pauseOverlayPointerEvents={overlay.pauseOverlayPointerEvents}
            handlePauseOverlay={overlay.handlePauseOverlay}
            sendLogEvent={sendLogEvent}
            isInPipMode={isInPiPMode}
          />
        </View>
      ) : (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={overlay.handlePauseOverlay}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!isInPiPMode && (
        <LivestreamActionButtonRow
          isChatOn={member.isConnected && isChatOn}
          onChatButtonClick={onChatButtonClick}
          onClose={onClose}
        />
      )}

      {endedAt && (
        <LiveSessionEndOverlay
          liveSessionInfo={liveSessionInfo}
          endedAt={endedAt}
          onOverlayView={() => {}}
          onClose={onClose}
        />
      )}
    </View>
  );
}

/** A broadcast that is on air. A link may put another one in its place. */
function LiveSessionScreen({ route, navigation }: MainScreenProps<'LiveSessionScreen'>) {
  const liveSessionId = Number(route.params.liveSessionId);
  return (
    <Viewer key={liveSessionId} liveSessionId={liveSessionId} onClose={() => navigation.goBack()} />
  );
}

export default withSuspenseFallback(LiveSessionScreen);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: tavioColors.Mono900 },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: `${tavioColors.Mono900}99`,
  },
  bar: {
    position: 'absolute',
    right: 16,
    left: 16,
    height: 2,
    backgroundColor: tavioColors.Violet300,
  },
  chat: { position: 'absolute', top: 0, right: 0, left: 0 },
});
