/*
 * Draws one face-down card as a radio button, which grows a little and gets a tinted frame when
 * chosen. Which card is chosen is up to the parent, so at most one is marked only if the parent
 * sees to it.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import { tavioColors } from '@/design-system/tokens';
import { CardSheen } from './CardSheen';

interface ClosedCardProps {
  /**
   * Counts from 0, while the label counts from 1: position 0 is read out as "1".
   */
  position: number;
  isChosen: boolean;
  onPress: () => void;
}

/** A card that the fan may choose. Now and then a light passes over it. */
export const ClosedCard = ({ position, isChosen, onPress }: ClosedCardProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    aria-label={String(position + 1)}
    onPress={onPress}
    style={styles.card}
  >
    <Animated.View style={[styles.lift, isChosen && styles.lifted]}>
      <Image source={assets.IMAGE_SPIN_CARD} alt="" resizeMode="contain" style={styles.picture} />
      <CardSheen />
      {isChosen && <View style={styles.mark} />}
    </Animated.View>
  </Pressable>
);

/**
 * The resting style names a scale of 1 so that the change to 1.08 has a start to animate from,
 * over 150 milliseconds. The 33 added to the colour is a hex alpha of 51 out of 255, or 20%, which
 * needs a token of six hex digits.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  lift: {
    flex: 1,
    transform: [{ scale: 1 }],
    transitionProperty: 'transform',
    transitionDuration: 150,
  },
  lifted: { transform: [{ scale: 1.08 }] },
  picture: { width: '100%', height: '100%' },
  mark: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: tavioColors.Violet300,
    backgroundColor: `${tavioColors.Violet300}33`,
  },
});
