/*
 * Fills its parent with a pressable layer around a heart that plays its first frames once and then
 * pulses through a style animation. A repeating vibration runs beside it for as long as
 * useIsWatched returns true. The vibration is kept in a ref because two paths end it: the effect's
 * cleanup, and the press that hands over to the parent.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { LottiePlayer } from '@/design-system/animations';
import { ANIM_HEART } from '@/design-system/assets/animations';
import {
  vibrateCustomPattern,
  type VibrationPattern,
  type VibrationStep,
} from '@/platform/haptics';
import { useIsWatched } from './useIsWatched';

/**
 * The delays add up to 1400, as long as one pulse in the styles below, which shrinks for 700 ms
 * and grows for 700 ms. Changing one without the other makes touch and picture drift apart.
 */
const HEARTBEAT: VibrationStep[] = [
  { type: 'impactHeavy', delay: 200 },
  { type: 'impactMedium', delay: 500 },
  { type: 'impactMedium', delay: 700 },
];
/** Until the heart stands there, whole. */
const COMES = [0, 20] as const;

/** A heart that beats, under the finger too, until the fan touches the screen to learn what it is. */
export function ArtistLikeRevelLottie({
  handleRevelLottiePress,
}: {
  handleRevelLottiePress: () => void;
}) {
  const { t } = useTranslation();
  const isWatched = useIsWatched();
  const heartbeat = useRef<VibrationPattern>(undefined);

  // Each return to being watched starts a new pattern, and the cleanup ends the old one first, so
  // two never overlap.
  useEffect(() => {
    if (!isWatched) return;
    heartbeat.current = vibrateCustomPattern(HEARTBEAT, -1);
    return () => heartbeat.current?.abort();
  }, [isWatched]);

  // The vibration ends before the parent is told, so it stops even if the parent keeps this view
  // mounted for a while.
  const press = () => {
    heartbeat.current?.abort();
    handleRevelLottiePress();
  };
  return (
    <Pressable role="button" aria-label={t('SHOW_LIKE')} onPress={press} style={styles.layer}>
      <Animated.View style={styles.heart}>
        <LottiePlayer
          source={ANIM_HEART}
          frames={COMES}
          loop={false}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Pressable>
  );
}

/**
 * The pulse waits 1200 ms, then swings between full size and 7 / 9, which is 180 down to 140
 * points.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  heart: {
    width: 180,
    height: 180,
    pointerEvents: 'none',
    animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 7 / 9 }] } },
    animationDelay: 1200,
    animationDuration: 700,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
