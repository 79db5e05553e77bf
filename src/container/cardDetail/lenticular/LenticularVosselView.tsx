/*
 * Lays two cards over one another and fades between them as the phone is tilted. Each face of the
 * flip view holds both cards, drawn by the same helper, so the blend goes on after a turn. The
 * tilt is a shared value read inside animated styles, which lets the opacities follow it without
 * rendering the component again. Turns are logged here, so callers need not do it.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  GestureFlipView,
  TavioVosselBack,
  TavioVosselFront,
  useWithArtist,
  type TurnReason,
} from '@/design-system/cards';
import { widthRatioForVossel } from '@/design-system/tokens';
import { cardProperties, type Vossel } from '@/domain/cards';
import { useRoll } from '@/platform/rotationSensor';

/** Of the base card while the phone is not tilted. */
const ORIGINAL_VOSSEL_OPACITY = 0.5;
/** A tilt of 20 degrees leaves one card alone. */
const GYROSCOPE_RADIAN_FACTOR = 0.5 / (Math.PI / 9);

interface LenticularVosselViewProps {
  /** The card's width. */
  size: number;
  /**
   * The base card. Its properties are the ones logged for a turn of the pair.
   */
  originalVossel: Vossel;
  overlaidVossel: Vossel;
  isBandActive?: boolean;
  /** Of each of the two cards on both faces. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Two cards in one, which turns from one into the other as the phone is tilted. */
export const LenticularVosselView = memo(function LenticularVosselView({
  size,
  originalVossel,
  overlaidVossel,
  isBandActive,
  containerStyle,
}: LenticularVosselViewProps) {
  const withArtist = useWithArtist();
  const roll = useRoll();
  // Held level this gives 0.5. A roll of 10 degrees, or π/18, adds 0.25 and makes 0.75; from 20
  // degrees on it is held at 1, and from 20 degrees the other way at 0.
  const original = useAnimatedStyle(() => {
    const opacity = ORIGINAL_VOSSEL_OPACITY + roll.get() * GYROSCOPE_RADIAN_FACTOR;
    return { opacity: Math.min(1, Math.max(0, opacity)) };
  });
  // The mirror image of the style above, so the two add up to 1 at any tilt: 0.75 there is 0.25
  // here. A change to one formula has to be made in the other.
  const overlaid = useAnimatedStyle(() => {
    const opacity = 1 - ORIGINAL_VOSSEL_OPACITY - roll.get() * GYROSCOPE_RADIAN_FACTOR;
    return { opacity: Math.min(1, Math.max(0, opacity)) };
  });

  const box = { width: size, aspectRatio: widthRatioForVossel };
  // The base card stays in the layout and gives the face its size, while the second lies over it.
  // Both get the same box and containerStyle, since a difference would show as a shifted double
  // image.
  const face = (draw: (vossel: Vossel) => ReactNode) => (
    <View style={box}>
      <Animated.View style={[box, containerStyle, original]}>{draw(originalVossel)}</Animated.View>
      <Animated.View style={[styles.overlaid, box, containerStyle, overlaid]}>
        {draw(overlaidVossel)}
      </Animated.View>
    </View>
  );

  const logTurn = (type: TurnReason) =>
    logEvent(ANALYTICS_EVENT_KEY.CLICK_VOSSEL_FLIP, { ...cardProperties(originalVossel), type });

  return (
    <GestureFlipView
      width={size}
      height={size * widthRatioForVossel}
      onFaceChanged={logTurn}
      renderFront={() =>
        face((vossel) => (
          <TavioVosselFront vossel={withArtist(vossel)} isBandActive={isBandActive} />
        ))
      }
      renderBack={() => face((vossel) => <TavioVosselBack vossel={vossel} />)}
    />
  );
});

/**
 * No offsets are needed, because the card starts at the top left corner of a box of its own size.
 */
const styles = StyleSheet.create({ overlaid: { position: 'absolute' } });
