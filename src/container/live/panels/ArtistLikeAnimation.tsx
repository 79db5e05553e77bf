/*
 * Plays one like from start to end, beginning when it is mounted: the view is logged, the
 * vibration starts, and the heart, its glow and the toast appear together. The end of the Lottie
 * sets isHeartOver, which hides the heart and starts a timer, and that timer reports the finish to
 * the parent. The component doesn't remove itself, and it plays once per mount, so another like
 * needs a new mount to be seen.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LottiePlayer } from '@/design-system/animations';
import { ANIM_HEART } from '@/design-system/assets/animations';
import { IMAGE_PINK_RADIAL_GRADIENT } from '@/design-system/assets/images';
import { vibrateCustomPattern, type VibrationStep } from '@/platform/haptics';
import type { SendLogEvent } from '../chat';
import { ArtistLikeToast } from './ArtistLikeToast';

const BURST: VibrationStep[] = [
  { type: 'impactHeavy', delay: 50 },
  { type: 'impactHeavy', delay: 50 },
  { type: 'impactMedium', delay: 100 },
  { type: 'impactHeavy', delay: 50 },
  { type: 'impactMedium', delay: 100 },
];
/** The toast stays for so long after the heart. */
const TOAST_LEFT_MS = 2400;

interface ArtistLikeAnimationProps {
  handleLikeAnimationFinish: () => void;
  memberName?: string;
  isKeyboardVisible: boolean;
  sendLogEvent: SendLogEvent;
  /** Of the newest like. */
  messageId?: string;
}

/** The heart bursts, the phone trembles, and a toast says whose message the member likes. */
export function ArtistLikeAnimation({
  handleLikeAnimationFinish,
  memberName,
  isKeyboardVisible,
  sendLogEvent,
  messageId,
}: ArtistLikeAnimationProps) {
  // Set by the Lottie player when the heart has finished. It both hides the heart and starts the
  // wait for the toast.
  const [isHeartOver, setIsHeartOver] = useState(false);

  const log = useEffectEvent(() =>
    sendLogEvent('VIEW_ARTISTS_LIVE_LIKE_LOTTIE', { message_id: messageId }),
  );
  // The empty dependency list ties this to the mount: a messageId that changes later neither logs
  // nor vibrates again. Unmounting early cuts the vibration off.
  useEffect(() => {
    log();
    const burst = vibrateCustomPattern(BURST, 2);
    return () => burst.abort();
  }, []);

  // As an effect event it calls the parent's latest callback, while a render with a new function
  // doesn't restart the running timer.
  const finish = useEffectEvent(handleLikeAnimationFinish);
  useEffect(() => {
    if (!isHeartOver) return;
    // These 2400 ms and the 1200 ms of the glow make up the 3600 ms of the toast's own animation.
    // Change the three together, or the toast is cut short or lingers unseen.
    const timer = setTimeout(() => finish(), TOAST_LEFT_MS);
    return () => clearTimeout(timer);
  }, [isHeartOver]);

  return (
    <View style={styles.layer}>
      <View style={styles.heart}>
        <Animated.View style={styles.glow}>
          <Image source={IMAGE_PINK_RADIAL_GRADIENT} alt="" style={StyleSheet.absoluteFill} />
        </Animated.View>
        <LottiePlayer
          source={ANIM_HEART}
          loop={false}
          resizeMode="cover"
          style={[StyleSheet.absoluteFill, isHeartOver && styles.over]}
          onAnimationFinish={() => setIsHeartOver(true)}
        />
      </View>
      <ArtistLikeToast memberName={memberName} isKeyboardVisible={isKeyboardVisible} />
    </View>
  );
}

const scaled = (scale: number) => ({ transform: [{ scale }] });

/**
 * Of the glow's 1200 ms, growth and fade-in take the first 300. It begins to fade at 750 ms,
 * before the last growth starts at 860 ms, so the largest size is reached just as it turns
 * invisible.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  heart: { width: 180, height: 180 },
  over: { opacity: 0 },
  // It grows from 120 to 232, waits, and bursts to 480.
  glow: {
    position: 'absolute',
    bottom: 10,
    width: 180,
    height: 180,
    animationName: [
      {
        '0%': scaled(2 / 3),
        '25%': scaled(58 / 45),
        '71.667%': scaled(58 / 45),
        '100%': scaled(8 / 3),
      },
      {
        '0%': { opacity: 0 },
        '25%': { opacity: 1 },
        '62.5%': { opacity: 1 },
        '100%': { opacity: 0 },
      },
    ],
    animationDuration: 1200,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'both',
  },
});
