import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import { heightRatioForVossel } from '@/design-system/tokens';
import { pulseTo } from './slotStyle';

/** How far the glow reaches beyond the slot on each side. */
const REACH = 50;

interface AnimatedRewardSlotBackgroundProps {
  /** Of the slot around which it glows. */
  slotWidth: number;
}

/**
 * A glow in the middle of its parent, behind a slot. It reaches the slots around: a cell that holds it,
 * and that cell's row, take `zIndex: -1`, or it would shine on the cards before them.
 */
export function AnimatedRewardSlotBackground({ slotWidth }: AnimatedRewardSlotBackgroundProps) {
  const width = slotWidth + 2 * REACH;
  const height = slotWidth * heightRatioForVossel + 2 * REACH;
  return (
    <Animated.Image
      source={assets.IMAGE_GRID_REWARD_GRADIENT_BG}
      alt=""
      style={[styles.glow, { width, height, marginLeft: -width / 2, marginTop: -height / 2 }]}
    />
  );
}

const styles = StyleSheet.create({
  glow: { position: 'absolute', left: '50%', top: '50%', pointerEvents: 'none', ...pulseTo(1.1) },
});
