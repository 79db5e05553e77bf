/*
 * Shows the playing time and the slider that seeks in the replay. One hook turns the video into
 * the slider's values and handlers, and reports the start and end of a drag to the overlay
 * animation, which hides the other controls and brings them back. The area has two places: above
 * the sheet button, or flush with the lower edge of the video while the sheet is up.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Slider, type AwesomeSliderProps } from 'react-native-awesome-slider';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, type logEvent } from '@/core/analytics';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatDuration } from '@/utils/time';
import { useVideoSecond } from '../videoTime';
import { OpacityGroup } from './OpacityGroup';
import type { OverlayAnimation } from './useLiveVideoOverlayAnimation';
import { useProgressBar } from './useProgressBar';
import type { ReplayVideo } from './useReplayVideo';

/**
 * Counted from the safe area, like the 12 of the sheet button below it: with an inset of 34 the
 * area ends at 99 and the button at 46.
 */
const ABOVE_SHEET_BUTTON = 65;
const THUMB = 12;
/**
 * Drawn height of the bar, and also all that the slider takes up in the layout.
 */
const LINE = 2;
/** The slider's own height is where it can be touched: browsers heed nothing beyond it. */
const NO_SLOP = { top: 0, bottom: 0, left: 0, right: 0 };
/**
 * Height of the touch area while the sheet is down.
 */
const FINGER = 32;
/** Less of it reaches over the edge of the video, to the handle of the sheet. */
const FINGER_ON_EDGE = 16;
/** On the edge a finger that goes up or down means the sheet. */
const ALONG_EDGE: Partial<AwesomeSliderProps> = { activeOffsetX: [-5, 5], failOffsetY: [-5, 5] };

interface ProgressAreaProps {
  video: ReplayVideo;
  animation: OverlayAnimation;
  isBottomSheetVisible: boolean;
  sendLogEvent: typeof logEvent;
}

/** Where the video is, and the slider that takes it elsewhere. */
export function ProgressArea({
  video,
  animation,
  isBottomSheetVisible,
  sendLogEvent,
}: ProgressAreaProps) {
  const { bottom } = useSafeAreaInsets();
  const { opacities, handleSliderStart, handleSliderComplete } = animation;
  // The slider is wired to the handlers of bar, and the two callbacks given here are how the
  // overlay hears of a drag.
  const bar = useProgressBar({
    video,
    // Logs once for each drag, not for each movement. The animation then hides the playing time,
    // and the slider's bubble shows the position instead.
    onSlidingStart: () => {
      sendLogEvent(ANALYTICS_EVENT_KEY.CLICK_RECORDING_SCROLL);
      handleSliderStart();
    },
    onSlidingComplete: handleSliderComplete,
  });
  const place = isBottomSheetVisible
    ? styles.onEdge
    : { bottom: bottom + ABOVE_SHEET_BUTTON, left: 16, right: 16 };
  // The vertical margins make up for this height: 32 gives (2 - 32) / 2 = -15 on each side, 16
  // gives -7, and both leave 2 in the layout. On the edge, 7 of the touch area hang out over the
  // sheet; with 32 it would be 15.
  const height = isBottomSheetVisible ? FINGER_ON_EDGE : FINGER;

  // The edge settings are spread in only with the sheet up. Then 5 sideways starts a drag, and 5
  // up or down gives it up.
  return (
    <View style={[styles.area, place]}>
      <OpacityGroup
        opacity={opacities.buttons}
        style={[styles.time, isBottomSheetVisible && styles.indented]}
      >
        <PlayingTime duration={video.duration} />
      </OpacityGroup>
      {/* In the layout it is no higher than its line. */}
      <OpacityGroup opacity={opacities.slider} style={{ marginVertical: (LINE - height) / 2 }}>
        <Slider
          progress={bar.progress}
          minimumValue={bar.minValue}
          maximumValue={bar.maxValue}
          cache={video.bufferedTime}
          isScrubbing={bar.isScrubbing}
          theme={bar.sliderTheme}
          sliderHeight={LINE}
          thumbWidth={THUMB}
          thumbScaleValue={bar.thumbScaleValue}
          panHitSlop={NO_SLOP}
          {...(isBottomSheetVisible && ALONG_EDGE)}
          style={[styles.touchArea, { height }]}
          bubble={bar.formatProgress}
          bubbleTranslateY={-25}
          bubbleTextStyle={tavioTypography.CaptionM12}
          onSlidingStart={bar.handleSlidingStart}
          onValueChange={bar.handleValueChange}
          onSlidingComplete={bar.handleSlidingComplete}
        />
      </OpacityGroup>
    </View>
  );
}

/** Alone in being drawn anew each second. */
function PlayingTime({ duration }: { duration: number }) {
  // Read here and not handed down as a prop, which would draw the slider anew with each second as
  // well. The duration is cut to whole seconds: 83.7 is formatted as 83.
  const second = useVideoSecond();
  return (
    <View style={styles.times}>
      <Text style={styles.playing}>{formatDuration(second)}</Text>
      <Text style={[styles.playing, styles.whole]}>/ {formatDuration(Math.floor(duration))}</Text>
    </View>
  );
}

/**
 * The area is box-none and the times take no touches, so a tap on them falls through to the
 * overlay's Pressable.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', pointerEvents: 'box-none' },
  onEdge: { bottom: 0, left: 0, right: 0 },
  touchArea: { flex: 0 },
  time: { marginBottom: 17 },
  indented: { marginLeft: 16 },
  times: { flexDirection: 'row', gap: 3, pointerEvents: 'none' },
  playing: { ...tavioTypography.CaptionM12, color: tavioColors.Mono0 },
  whole: { color: tavioColors.Mono500 },
});
