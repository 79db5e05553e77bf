/*
 * Puts the player together from hooks for the video, the fading of its controls and the comment
 * sheet, with a fourth that derives the video's animated style and resize mode from the sheet.
 * Until a duration is known a loading layer with a close button lies over the video, and after
 * that the controls. A failed video replaces the whole page with a retry. The time goes down
 * through a context, so the parts that show it can read it without the player passing it on.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { ErrorOccurredView } from '@/design-system/components/failure';
import { FullScreenVideo } from '@/design-system/components/fullScreen';
import { Picture } from '@/design-system/components/images';
import { PureLoading, TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { LiveClipAccessType, type LiveClip } from '@/domain/liveClips';
import type { CommentInputProps, LiveVideoBottomSheetProps } from '../contracts';
import { VideoTimeContext } from '../videoTime';
import { LiveVideoOverlay } from './LiveVideoOverlay';
import { OverlayCommentInput } from './OverlayCommentInput';
import { useCommentSheet } from './useCommentSheet';
import { useLiveVideoOverlayAnimation } from './useLiveVideoOverlayAnimation';
import { useReplayVideo } from './useReplayVideo';
import { useVideoContainerAnimation } from './useVideoContainerAnimation';

interface ReplayPlayerProps {
  liveClip: LiveClip;
  sendLogEvent: typeof logEvent;
  /**
   * Without it the button that would open the sheet is missing too.
   */
  Sheet?: ComponentType<LiveVideoBottomSheetProps>;
  /**
   * Used over the video only, and not for clips that are open to all.
   */
  CommentInput?: ComponentType<CommentInputProps>;
}

/** A replay with its controls, and the sheet that comes up beneath it. */
export function ReplayPlayer({ liveClip, sendLogEvent, Sheet, CommentInput }: ReplayPlayerProps) {
  const video = useReplayVideo();
  // A duration above 0 counts as ready, here and for the overlay below. So the first fade-out
  // doesn't begin before the overlay is there to be seen.
  const animation = useLiveVideoOverlayAnimation({ isVideoReady: video.duration > 0 });
  const sheet = useCommentSheet(liveClip, sendLogEvent);
  const { videoContainerAnimatedStyle, resizeMode } = useVideoContainerAnimation(sheet);

  // All hooks have to run before this early return, as React wants the same ones on each render.
  // They also live on behind the error view, so the opacities keep the values they had when the
  // video failed.
  if (video.hasFailed) {
    const retry = () => {
      // A finger may have held the slider, which would now stand alone for good.
      animation.handleEmptyPress();
      video.retry();
    };
    return <ErrorOccurredView onRefresh={retry} />;
  }

  // Clips open to all get no input over the video, though the sheet is still handed sendComment.
  const isOpenToAll = liveClip.accessType === LiveClipAccessType.ALL;
  // The thumbnail lies over the player until there is a picture, with the same resize mode, so
  // nothing jumps when the video takes over. The player's own props are spread last and would win
  // over those set here.
  return (
    <VideoTimeContext value={video.time}>
      <View style={[SCREEN_STYLE.container, styles.page]}>
        <Animated.View style={[styles.video, videoContainerAnimatedStyle]}>
          <FullScreenVideo
            sourceUri={liveClip.videoUrl}
            contentType="hls"
            fit={resizeMode}
            silencesOthers
            {...video.playerProps}
          />
          {!video.hasPicture && (
            <Picture
              source={liveClip.thumbnailImageUrl}
              alt=""
              contentFit={resizeMode}
              style={StyleSheet.absoluteFill}
            />
          )}
          {video.duration > 0 ? (
            <LiveVideoOverlay
              video={video}
              animation={animation}
              liveClip={liveClip}
              isBottomSheetVisible={sheet.isVisible}
              onBottomSheetButtonClick={Sheet && sheet.open}
              sendLogEvent={sendLogEvent}
              commentInput={
                CommentInput &&
                !isOpenToAll && (
                  <OverlayCommentInput>
                    <CommentInput onSend={sheet.sendComment} />
                  </OverlayCommentInput>
                )
              }
            />
          ) : (
            <LoadingVideo />
          )}
        </Animated.View>
        {sheet.isOpening && <TavioLoading />}
        {Sheet && (
          <Sheet
            liveClip={liveClip}
            isBottomSheetVisible={sheet.isVisible}
            onCloseBottomSheet={sheet.close}
            bottomSheetTranslateY={sheet.translateY}
            selectedCommentSortOption={sheet.order}
            setSelectedCommentSortOption={sheet.setOrder}
            onSendComment={sheet.sendComment}
            onTimeMarkerPress={(seconds) => {
              // Shows the controls after the jump, so the fan sees the new position before they
              // fade. The normal tap handler wouldn't do: it sends visible controls away, and with
              // the keyboard open it only closes that.
              video.seekTo(seconds);
              animation.handleEmptyPress();
            }}
          />
        )}
      </View>
    </VideoTimeContext>
  );
}

/** The controls have to wait until the video can play, but nobody has to wait with it. */
function LoadingVideo() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // The bar comes after the loading indicator and so lies over it, which keeps the close button
  // within reach.
  return (
    <View style={StyleSheet.absoluteFill}>
      <PureLoading />
      <View style={{ marginTop: top }}>
        <AppBar variant={AppBarVariant.CLOSE} onRightClick={navigation.goBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  // Above the sheet, which comes up behind the video.
  video: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
});
