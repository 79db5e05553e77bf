/*
 * Stacks the broadcast, its dimmed description and the Live tag, and looks after the end of the
 * call. LivestreamLayout shows the picture and passes notices and picture-in-picture changes
 * straight up to the parent. The player itself watches for the end of the show, and leaves the
 * call when it is replaced or the player unmounts. In picture-in-picture mode the two upper layers
 * go, while the layout stays mounted and plays on.
 */
import { useEffect, useEffectEvent, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { crashlytics } from '@/core/crashReporting';
import { StreamVideoLogger } from '@/core/logger';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import type { CallPicture } from '@/platform/callVideo';
import type { VideoCall } from '@/platform/video';
import { LiveSessionOverlay } from './LiveSessionOverlay';
import { LivestreamLayout, type LivestreamLayoutProps } from './LivestreamLayout';
import { useCallState } from './useCallState';
import { ViewerLivestreamTopView } from './ViewerLivestreamTopView';

interface LivestreamPlayerProps extends Pick<
  LivestreamLayoutProps,
  'call' | 'isSilent' | 'onNoticeChanged' | 'onPictureInPictureChanged'
> {
  liveSessionInfo: LiveSessionInfo;
  /** The opacity of what a tap on the show brings up. */
  pauseOverlayAnimatedStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  /**
   * May be called more than once for the same show, so a repeated call must do no harm.
   */
  showLiveSessionEndOverlay(): void;
  /** The phone shows nothing but this player, in a small window. */
  isInPiPMode: boolean;
  livestreamPlayerRef?: Ref<CallPicture>;
}

/** Whoever doesn't watch a call any more leaves it. */
function useLeaveAtEnd(call: VideoCall | undefined) {
  useEffect(() => {
    if (!call) return;
    // Runs when `call` changes or the player unmounts, and leaves the call that the effect was set
    // up with, not its successor. The parent has to pass the same object from render to render, or
    // a running call would be left.
    return () => {
      call.leave().catch((error: Error) => {
        StreamVideoLogger.error('Error leaving call:', error);
        crashlytics().recordError(error, 'LivestreamPlayerCallLeaveError');
      });
    };
  }, [call]);
}

/** The show, with what a tap on it tells about it. Without a call it is the broadcast's picture. */
export function LivestreamPlayer({
  call,
  liveSessionInfo,
  isSilent,
  pauseOverlayAnimatedStyle,
  showLiveSessionEndOverlay,
  onNoticeChanged,
  onPictureInPictureChanged,
  isInPiPMode,
  livestreamPlayerRef,
}: LivestreamPlayerProps) {
  useLeaveAtEnd(call);

  const callEndedAt = useCallState(call, ({ endedAt }) => endedAt);
  const { endedAt } = liveSessionInfo;
  // Keeps a new callback from the parent from running the effect again.
  const showEnd = useEffectEvent(showLiveSessionEndOverlay);
  useEffect(() => {
    // Either source is enough, and without a call only the session's own `endedAt` can count. If
    // the call reports its end first and the session's data follows, this fires twice. A show that
    // is already over fires it on mount.
    if (callEndedAt || endedAt) showEnd();
  }, [callEndedAt, endedAt]);

  return (
    <View style={styles.box}>
      <LivestreamLayout
        ref={livestreamPlayerRef}
        call={call}
        liveSessionInfo={liveSessionInfo}
        isSilent={isSilent}
        onNoticeChanged={onNoticeChanged}
        onPictureInPictureChanged={onPictureInPictureChanged}
      />
      {!isInPiPMode && (
        <>
          <Animated.View
            pointerEvents="none"
            style={[StyleSheet.absoluteFill, pauseOverlayAnimatedStyle]}
          >
            <LiveSessionOverlay liveSessionInfo={liveSessionInfo} />
          </Animated.View>
          <ViewerLivestreamTopView />
        </>
      )}
    </View>
  );
}

/**
 * The width follows from the height: 844 high makes about 475 wide, more than a phone of 390. That
 * is why the layers above limit their own width to the window.
 */
const styles = StyleSheet.create({
  box: { height: '100%', aspectRatio: 9 / 16, alignSelf: 'center', overflow: 'visible' },
});
