/*
 * Lays a rounded outline in the slot's colour over its parent and lets presses through. One
 * vertical gradient paints the whole stroke: 0.8 opacity at the top, none at half height and 0.4
 * at the bottom, so a quarter of the way down it stands at 0.4. The parent has to clip its
 * overflow, as `slotBox` does, or the line shows at double width.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { GRADIENT_SLOT_BORDER_RADIUS, GRADIENT_SLOT_BORDER_WIDTH } from './slotStyle';

interface GradientSlotBorderProps {
  borderColor: string;
}

/** The edge of a slot, which fades out towards the middle of its height. */
export function GradientSlotBorder({ borderColor }: GradientSlotBorderProps) {
  // The stroke finds its gradient by this id, so each border has its own and can't pick up
  // another's colour.
  const gradient = useId();
  return (
    <View style={styles.layer}>
      <Svg aria-hidden width="100%" height="100%">
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={borderColor} stopOpacity={0.8} />
          <Stop offset="0.5" stopColor={borderColor} stopOpacity={0} />
          <Stop offset="1" stopColor={borderColor} stopOpacity={0.4} />
        </LinearGradient>
        <Rect
          width="100%"
          height="100%"
          rx={GRADIENT_SLOT_BORDER_RADIUS}
          fill="none"
          stroke={`url(#${gradient})`}
          // The slot cuts off the outer half.
          strokeWidth={2 * GRADIENT_SLOT_BORDER_WIDTH}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
