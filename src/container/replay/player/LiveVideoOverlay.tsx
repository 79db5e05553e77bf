/*
 * Stacks what lies over a playing replay: gradients, comment input, dimming, header, playback
 * buttons, progress and the button for the sheet. The animation object owns the opacities and each
 * group only follows one of them, so nothing here decides when to appear. A group that isn't fully
 * shown lets touches through, and they can then reach the full-size Pressable at the bottom, which
 * runs the tap handler. While the sheet is up, header, comment input and sheet button aren't
 * rendered at all, whatever their opacity.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { BroadcastInfo } from '@/design-system/components/broadcastInfo';
import { TextButton } from '@/design-system/components/buttons';
import { ChevronUpIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { LiveClip } from '@/domain/liveClips';
import { convertISO8601ToLiveSessionFormattedString } from '@/utils/time';
import { LiveVideoInitialGradient } from './LiveVideoInitialGradient';
import { OpacityGroup } from './OpacityGroup';
import { ProgressArea } from './ProgressArea';
import type { OverlayAnimation } from './useLiveVideoOverlayAnimation';
import type { ReplayVideo } from './useReplayVideo';
import { VideoControlsRow } from './VideoControlsRow';

interface LiveVideoOverlayProps {
  video: ReplayVideo;
  /**
   * ProgressArea has to get this same object, or its slider would fade apart from the groups here.
   */
  animation: OverlayAnimation;
  liveClip: LiveClip;
  /**
   * Also moves the progress slider down to the edge of the video.
   */
  isBottomSheetVisible: boolean;
  /** Without it there is no button. */
  onBottomSheetButtonClick?: () => void;
  /**
   * Expected to add the member and the video itself, as the callers below pass only what is
   * special to their event.
   */
  sendLogEvent: typeof logEvent;
  /** Where the fan writes over the video. */
  commentInput?: ReactNode;
}

/** The controls of a replay. A tap beside them shows them, or sends them away. */
export function LiveVideoOverlay({
  video,
  animation,
  liveClip,
  isBottomSheetVisible,
  onBottomSheetButtonClick,
  sendLogEvent,
  commentInput,
}: LiveVideoOverlayProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  // The playback row, the playing time and the sheet button share the buttons opacity, so they
  // come and go together. The dimming follows slider, which is why the video stays dark during a
  // drag, when the other controls are gone.
  const { opacities, handlePress, handleAnimationOnVideoAction } = animation;

  // The dimming lies over the comment input, but the two don't compete: the input's opacity is 1
  // minus that of the slider, so one is at 0 when the other is at 1.
  return (
    <View style={styles.overlay}>
      {/* Below the controls and not around them: a drag of the slider would press it too. */}
      <Pressable
        aria-label={t('SHOW_CONTROLS')}
        onPress={handlePress}
        style={StyleSheet.absoluteFill}
      />
      <OpacityGroup opacity={opacities.gradients} style={StyleSheet.absoluteFill}>
        <LiveVideoInitialGradient />
      </OpacityGroup>

      {!isBottomSheetVisible && commentInput && (
        <OpacityGroup opacity={opacities.commentInput} style={StyleSheet.absoluteFill}>
          {commentInput}
        </OpacityGroup>
      )}

      <OpacityGroup opacity={opacities.slider} style={StyleSheet.absoluteFill}>
        <View style={styles.dim} />
      </OpacityGroup>

      {!isBottomSheetVisible && (
        <OpacityGroup opacity={opacities.header} style={[styles.header, { top }]}>
          <AppBar variant={AppBarVariant.CLOSE} onRightClick={navigation.goBack} />
          <View style={styles.info}>
            <BroadcastInfo
              title={liveClip.title}
              channel={liveClip.channel}
              createdAt={convertISO8601ToLiveSessionFormattedString(liveClip.activeAt)}
            />
          </View>
        </OpacityGroup>
      )}

      <OpacityGroup opacity={opacities.buttons} style={styles.centre}>
        <VideoControlsRow
          video={video}
          handleAnimationOnVideoAction={handleAnimationOnVideoAction}
          sendLogEvent={sendLogEvent}
        />
      </OpacityGroup>

      <ProgressArea
        video={video}
        animation={animation}
        isBottomSheetVisible={isBottomSheetVisible}
        sendLogEvent={sendLogEvent}
      />

      {!isBottomSheetVisible && onBottomSheetButtonClick && (
        <OpacityGroup
          opacity={opacities.buttons}
          style={[styles.sheetButton, { bottom: bottom + 12 }]}
        >
          <TextButton
            size="M14"
            color="Secondary"
            text={t('VIEW_LIVE_CLIP_BOTTOM_SHEET')}
            RightIcon={ChevronUpIcon}
            onPress={onBottomSheetButtonClick}
          />
        </OpacityGroup>
      )}
    </View>
  );
}

/**
 * With box-none the overlay itself catches no touch, only its children do. Dimming and info take
 * none at all, otherwise a tap on them would stop there and not reach the Pressable. The centred
 * group spans the whole video too, and depends on the box-none that OpacityGroup sets.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  dim: { flex: 1, backgroundColor: tavioColors.Dim70Black, pointerEvents: 'none' },
  header: { position: 'absolute', left: 0, right: 0 },
  info: { marginTop: 16, pointerEvents: 'none' },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sheetButton: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
