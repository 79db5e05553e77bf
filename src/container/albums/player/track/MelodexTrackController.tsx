/*
 * Joins the slider, the times and the buttons to one player state, so that all of them show the
 * same playback. Position and duration are React state and render anew at each change, whereas the
 * slider and its line follow shared values that need no render. A drag reports its start, its
 * values and its end to that state, which seeks only at the end.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Slider } from 'react-native-awesome-slider';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { dropPress } from '@/design-system/overlays/sheet/dropPress';
import { tavioColors } from '@/design-system/tokens';
import { formatDuration } from '@/utils/time';
import { MelodexPlaybackControls } from './MelodexPlaybackControls';
import { MelodexTrackTimeDisplay } from './MelodexTrackTimeDisplay';
import { useMelodexPlayerState } from './useMelodexPlayerState';

/**
 * Size of the thumb, the width the slider is told, and the slider's height, which have to agree.
 */
const THUMB = 12;

/** Everything of the player that moves with the music. */
export function MelodexTrackController() {
  const { t } = useTranslation();
  const player = useMelodexPlayerState();
  const { position, duration } = player;
  // The outer view speaks for the slider to screen readers, in whole seconds: a position of 75.8
  // is given as 75.
  return (
    <View>
      <View
        role="slider"
        aria-label={t('PLAYBACK_POSITION')}
        aria-valuemin={0}
        aria-valuemax={Math.floor(duration)}
        aria-valuenow={Math.floor(position)}
        aria-valuetext={formatDuration(Math.floor(position))}
      >
        <Slider
          progress={player.progress}
          minimumValue={player.min}
          maximumValue={player.max}
          disableTapEvent
          // The thumb follows the finger by itself, and the played part follows the value.
          disableTrackFollow
          onSlidingStart={player.handleSlidingStart}
          onValueChange={player.handleValueChange}
          onSlidingComplete={(value) => {
            dropPress();
            // A failed seek is caught inside the handler, so its promise can be dropped.
            void player.handleSlidingComplete(value);
          }}
          renderBubble={() => null}
          renderContainer={() => <PlayedLine progress={player.progress} max={player.max} />}
          renderThumb={() => <View style={styles.thumb} />}
          thumbWidth={THUMB}
          style={styles.slider}
        />
      </View>
      <MelodexTrackTimeDisplay position={position} duration={duration} />
      <MelodexPlaybackControls
        skipToPrevious={player.skipToPrevious}
        togglePlayPause={player.togglePlayPause}
        isPlay={player.isPlay}
        skipToNext={player.skipToNext}
      />
    </View>
  );
}

interface PlayedLineProps {
  progress: SharedValue<number>;
  max: SharedValue<number>;
}

/** Moves without a new layout, many times a second. */
function PlayedLine({ progress, max }: PlayedLineProps) {
  // At 60 of 240 seconds the scale is 0.25. While the length is still 0 the part is 0 too, which
  // avoids a division by zero, and the bounds keep a position past the end from drawing more than
  // the full line.
  const played = useAnimatedStyle(() => {
    const part = max.get() > 0 ? progress.get() / max.get() : 0;
    return { transform: [{ scaleX: Math.min(1, Math.max(0, part)) }] };
  });
  return (
    <View style={styles.line}>
      <Animated.View style={[styles.played, played]} />
    </View>
  );
}

/**
 * The played part is as wide as the line and shrinks towards its left end, which transformOrigin
 * holds in place. From the middle, where scaling starts by default, it would grow to both sides.
 */
const styles = StyleSheet.create({
  slider: { flex: 0, height: THUMB },
  line: {
    width: '100%',
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: tavioColors.Mono500,
  },
  played: { height: '100%', transformOrigin: 'left', backgroundColor: tavioColors.Mono0 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: tavioColors.Mono0,
  },
});
