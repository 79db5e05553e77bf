import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { LottiePlayer } from '@/design-system/animations';
import { assets } from '@/design-system/assets';
import {
  getVosselCorner,
  TavioVosselBack,
  TavioVosselFront,
  TurnedFace,
} from '@/design-system/cards';
import { widthRatioForVossel } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';
import { SpinResultFailCard } from './SpinResultFailCard';
import type { Reveal } from './useReveal';

interface SpinResultVosselProps {
  reveal: Reveal;
  /** Without one, both sides of the card say that nothing was won. */
  vossel?: Vossel | null;
  /** Gives the front a light that passes over it once, as soon as it may play. */
  isShowPremiumLottie?: boolean;
  isPremiumLottiePlaying?: boolean;
  /** Called for either face when its picture has loaded, or has failed to. */
  onImageLoadEnd: (face: 'front' | 'back') => void;
}

/** The card at the end of a show, which grows and turns with the reveal. */
export function SpinResultVossel({
  reveal,
  vossel,
  isShowPremiumLottie = false,
  isPremiumLottiePlaying = false,
  onImageLoadEnd,
}: SpinResultVosselProps) {
  const { widths, cardOpacity, cardWidth, turn } = reveal;
  // A phone draws the pictures at this size, so the card is only ever made smaller.
  const width = widths.peak;
  const card = useAnimatedStyle(() => ({
    opacity: cardOpacity.get(),
    transform: [{ scale: cardWidth.get() / width }],
  }));
  const turned = useDerivedValue(() => -2 * turn.get());
  const tilt = useDerivedValue(() =>
    interpolate(turn.get(), [0, 0.2, 0.5, 0.8, 1], [0, 8, -15, 8, 0]),
  );
  const face = { turned, tilt, width, perspective: 1000 };

  return (
    <Animated.View style={[styles.card, { width }, card]}>
      <TurnedFace {...face} at={0} style={styles.face}>
        {vossel ? (
          <TavioVosselFront vossel={vossel} onLoadEnd={() => onImageLoadEnd('front')} />
        ) : (
          <SpinResultFailCard onImageLoadEnd={() => onImageLoadEnd('front')} />
        )}
        {isShowPremiumLottie && (
          <View style={[styles.shine, { borderRadius: getVosselCorner(width) }]}>
            <LottiePlayer
              source={assets.ANIM_WON_CARD_SHINE}
              paused={!isPremiumLottiePlaying}
              loop={false}
              keepsPictures={false}
              resizeMode="cover"
              style={styles.animation}
            />
          </View>
        )}
      </TurnedFace>
      <TurnedFace {...face} at={1} style={styles.face}>
        {vossel ? (
          <TavioVosselBack vossel={vossel} onLoadEnd={() => onImageLoadEnd('back')} />
        ) : (
          <SpinResultFailCard onImageLoadEnd={() => onImageLoadEnd('back')} />
        )}
      </TurnedFace>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', aspectRatio: widthRatioForVossel },
  face: { ...StyleSheet.absoluteFill },
  shine: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  animation: { width: '100%', height: '100%' },
});
