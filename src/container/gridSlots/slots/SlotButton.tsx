/*
 * Gives its children a pulsing, glowing cell that is one single button. The pulse sits on the
 * outermost view, so background, contents and light shrink together to 95% and back. The light
 * comes after the contents and therefore plays over them, but it lets presses through to the
 * button beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { ANIM_GRID_CTA_EFFECT } from '@/design-system/assets/animations';
import { tavioColors } from '@/design-system/tokens';
import { SlotEffect } from './SlotEffect';
import { GRADIENT_SLOT_BORDER_RADIUS, pulseTo } from './slotStyle';

interface SlotButtonProps {
  onPress: () => void;
  children: ReactNode;
  /** Of the column in which the children stand. */
  style: StyleProp<ViewStyle>;
}

/** Fills a cell that asks to be pressed. */
export const SlotButton = ({ onPress, children, style }: SlotButtonProps) => (
  <Animated.View style={styles.cell}>
    <Pressable role="button" onPress={onPress} style={styles.pressed}>
      <LinearGradient
        colors={[tavioColors.Violet500, `${tavioColors.Violet500}00`]}
        style={[styles.column, style]}
      >
        {children}
      </LinearGradient>
      <SlotEffect source={ANIM_GRID_CTA_EFFECT} />
    </Pressable>
  </Animated.View>
);

/**
 * Each level has `flex: 1` to hand on the full height, so the parent must have a height of its
 * own, as `slotBox` has. The cell clips the light to its rounded corners.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: GRADIENT_SLOT_BORDER_RADIUS,
    backgroundColor: tavioColors.Violet900,
    ...pulseTo(0.95),
  },
  pressed: { flex: 1 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
});
