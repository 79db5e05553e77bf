/*
 * Stands in for the video with the participant's portrait and name over a background image. Behind
 * the portrait a ring image turns, driven by a shared value that is animated only while the page
 * is in front. LivestreamLayout shows this when the speaker sends no tracks, or when the first
 * frame is long in coming.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import { Picture } from '@/design-system/components/images';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { CallParticipant } from '@/platform/video';

/**
 * Linear, so that no slowing down shows where one turn meets the next.
 */
const TURN = { duration: 3000, easing: Easing.linear };
const RING = 104;
/**
 * Leaves (104 - 88) / 2 = 8 of the ring visible on each side.
 */
const PORTRAIT = 88;

/** Turns as long as the page is in front, and goes on from where it stopped. */
function useTurning() {
  const isInFront = useIsInFront();
  const angle = useSharedValue(0);
  useEffect(() => {
    if (!isInFront) return;
    // Repeats without end, and each round starts again from the same angle. As a round is exactly
    // 360 degrees, the jump back can't be seen: stopped at 90, it runs from 90 to 450, which looks
    // like 90 again.
    angle.set(withRepeat(withTiming(angle.get() + 360, TURN), -1));
    // Cancelling leaves the angle where it is, and the next start reads it from there. It also
    // ends the endless animation on unmount.
    return () => cancelAnimation(angle);
  }, [angle, isInFront]);
  return useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
}

/** Who is on air, while there is no picture of them. */
export function ParticipantVideoFallback({ participant }: { participant: CallParticipant }) {
  const turning = useTurning();
  return (
    <View style={[StyleSheet.absoluteFill, styles.column]}>
      <Image
        source={assets.IMAGE_LIVE_SESSION_FALLBACK}
        alt=""
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.above} />
      <View style={styles.ring}>
        <Animated.View style={[StyleSheet.absoluteFill, turning]}>
          <Image
            source={assets.IMAGE_LIVE_SESSION_FALLBACK_BACKGROUND}
            alt=""
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        <Picture source={participant.image} alt="" style={styles.portrait} />
      </View>
      <Text style={styles.name}>{participant.name}</Text>
      <View style={styles.below} />
    </View>
  );
}

/**
 * `above` and `below` share the free height 2 to 3, which puts the portrait a little over the
 * middle: of 500 left, 200 go above and 300 below.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  above: { flex: 2 },
  ring: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
  portrait: {
    width: PORTRAIT,
    height: PORTRAIT,
    borderRadius: PORTRAIT / 2,
    backgroundColor: tavioColors.Violet200,
  },
  name: { ...tavioTypography.SubtitleSB16, marginTop: 12, color: tavioColors.Mono0 },
  below: { flex: 3 },
});
