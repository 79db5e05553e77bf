/*
 * Plays a card's flight from one shared value, progress, which runs from 0 through APPEARED and
 * LANDED to GONE. Place, turn, glow, burst and dimming are all derived from it by the functions of
 * flightPath, so they stay in step. Nothing moves until the picture has loaded, failed or taken
 * too long. Then one sequence starts, whose later steps report the landing and the end; taking the
 * component away is left to the parent.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { assets } from '@/design-system/assets';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { tavioColors, widthRatioForVossel } from '@/design-system/tokens';
import { vibrate } from '@/platform/haptics';
import {
  APPEARED,
  getBurst,
  getCardMotion,
  getDimOpacity,
  getEndBox,
  getGlowOpacity,
  getMoved,
  getStartBox,
  GONE,
  LANDED,
  type WindowLayout,
} from './flightPath';

interface CardFlightProps {
  imageUrl: string;
  /** The slot in which the card lands. */
  targetLayout: WindowLayout;
  /** The sense in which the card turns on its way; by default the one in which it flies. */
  turnsLeft?: boolean;
  /** Dims the whole window from the start, and keeps touches from it. */
  coversPage?: boolean;
  /** Called when the card lies in its slot, which draws it from now on. */
  onArrival?: () => void;
  onAnimationComplete?: () => void;
}

/** The longest wait for a picture that neither loads nor fails. */
const PICTURE_LIMIT_MS = 3000;
/** The one with which a phone draws turned views by itself. */
const PERSPECTIVE = 1280;

/** Shows a card in the middle of the window, from where it flies into its slot. It plays once. */
export function CardFlight({
  imageUrl,
  targetLayout,
  turnsLeft,
  coversPage = false,
  onArrival,
  onAnimationComplete,
}: CardFlightProps) {
  const start = getStartBox(useWindowDimensions());
  const end = getEndBox(targetLayout);
  // A given turnsLeft wins, even if it is false. Otherwise the left edges decide: a start at 76
  // and an end at 61 give -360. A whole turn makes the card face forward again when it lands.
  const fullTurn = (turnsLeft ?? end.left < start.left) ? -360 : 360;
  const progress = useSharedValue(0);
  const [isPictureReady, setIsPictureReady] = useState(false);

  // As an effect event it calls the newest onArrival without being a dependency, so a parent that
  // passes a new function on each render doesn't restart the flight.
  const land = useEffectEvent(() => {
    vibrate('notificationSuccess');
    onArrival?.();
  });
  const finish = useEffectEvent(() => onAnimationComplete?.());

  useEffect(() => {
    // Sets the same flag as the picture's onLoadEnd. Whichever comes first starts the flight; the
    // other then changes nothing.
    const timer = setTimeout(() => setIsPictureReady(true), PICTURE_LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isPictureReady) return;
    const whenLanded = (isDone?: boolean) => {
      'worklet';
      // isDone is false for an animation that was cancelled, which must not count as a landing.
      // The callback runs on the UI thread, so land has to be scheduled on the React Native one.
      if (isDone) scheduleOnRN(land);
    };
    const whenGone = (isDone?: boolean) => {
      'worklet';
      if (isDone) scheduleOnRN(finish);
    };
    // The card appears within 500 ms, rests until 700, lands at 1200 and is gone at 2200.
    progress.set(
      withSequence(
        withTiming(APPEARED, { duration: 500 }),
        withDelay(200, withTiming(LANDED, { duration: 500 }, whenLanded)),
        withTiming(GONE, { duration: 1000 }, whenGone),
      ),
    );
  }, [isPictureReady, progress]);

  // The view keeps its layout in the start box throughout; getCardMotion reckons its shift and
  // scale from there.
  const card = useAnimatedStyle(() => {
    const { opacity, translateX, translateY, scale } = getCardMotion(progress.get(), start, end);
    return { opacity, transform: [{ translateX }, { translateY }, { scale }] };
  });
  // Turns a view inside the moving one. The perspective has to stand before the rotation to affect
  // it. At progress 1.5 the card is halfway, which makes 180 degrees either way.
  const turn = useAnimatedStyle(() => ({
    transform: [
      { perspective: PERSPECTIVE },
      { rotateY: `${getMoved(progress.get()) * fullTurn}deg` },
    ],
  }));
  const glow = useAnimatedStyle(() => ({ opacity: getGlowOpacity(progress.get()) }));
  const burst = useAnimatedStyle(() => {
    const { opacity, scale } = getBurst(progress.get());
    return { opacity, transform: [{ scale }] };
  });
  const dim = useAnimatedStyle(() => ({ opacity: getDimOpacity(progress.get(), coversPage) }));

  // Drawn in one of two places: in the parent's own tree, or within the portal beneath the card if
  // the flight covers the page.
  const dimLayer = <Animated.View style={[styles.dim, dim]} />;
  return (
    <>
      {!coversPage && dimLayer}
      <OverlayPortal>
        <View style={[styles.window, { pointerEvents: coversPage ? 'auto' : 'none' }]}>
          {coversPage && dimLayer}
          <Animated.View style={[styles.card, start, card]}>
            <Animated.View style={[styles.face, turn]}>
              <Animated.Image
                source={assets.IMAGE_SPIN_RESULT_BLUR}
                alt=""
                resizeMode="contain"
                style={[styles.picture, styles.glow, glow]}
              />
              <Animated.Image
                source={assets.IMAGE_UNIT_GRID_SLOT_EFFECT}
                alt=""
                resizeMode="contain"
                style={[styles.picture, burst]}
              />
              <Image
                source={imageUrl}
                accessibilityLabel=""
                contentFit="contain"
                onLoadEnd={() => setIsPictureReady(true)}
                style={styles.picture}
              />
            </Animated.View>
          </Animated.View>
        </View>
      </OverlayPortal>
    </>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  dim: {
    ...StyleSheet.absoluteFill,
    backgroundColor: tavioColors.Dim30Black,
    pointerEvents: 'none',
  },
  card: { position: 'absolute', aspectRatio: widthRatioForVossel },
  face: { flex: 1 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', borderRadius: 8 },
  glow: { transform: [{ scale: 1.5 }] },
});
