/*
 * Draws a round button that moves up and down with the menu's progress, and a label to its left.
 * The button stays mounted when the menu is closed, but can't be pressed then and is hidden from
 * screen readers. The label is there only while the menu counts as open.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  type ImageSourcePropType,
} from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface MenuActionProps {
  icon: ImageSourcePropType;
  label: string;
  isOpen: boolean;
  /** From 0, open, to 1, closed. */
  progress: SharedValue<number>;
  /** How far below its place it stands when the menu is open, and when it is closed. */
  offsets: readonly [open: number, closed: number];
  onPress: () => void;
  /**
   * The label's strip reaches across the screen and covers part of the dim layer. This lets a
   * press on it close the menu, as one on the layer would.
   */
  onLabelPress: () => void;
}

/** One of the menu's round buttons. It slides out from under the main one, its label beside it. */
export function MenuAction({
  icon,
  label,
  isOpen,
  progress,
  offsets,
  onPress,
  onLabelPress,
}: MenuActionProps) {
  const { width } = useWindowDimensions();
  // With offsets of -36 and 169.5, the button stands at 66.75 when the progress is 0.5.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(progress.get(), [0, 1], offsets) }],
  }));
  // The same curve as the dim layer's, so that label and layer come and go together.
  const labelStyle = useAnimatedStyle(() => ({
    opacity: Math.min(100 * (1 - progress.get()), 1),
  }));

  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.action, place]}>
      {isOpen && (
        <Animated.View style={[styles.labelRow, { width: width - BUTTON }, labelStyle]}>
          <Pressable accessible={false} onPress={onLabelPress} style={styles.labelTouch}>
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        </Animated.View>
      )}
      <Pressable
        role="button"
        aria-label={label}
        disabled={!isOpen}
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Image source={icon} alt="" style={styles.icon} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * The menu's offsets count on this height. Changed alone, it would leave the closed buttons out of
 * line with the main one.
 */
const BUTTON = 56;

const styles = StyleSheet.create({
  action: { width: BUTTON, height: BUTTON },
  labelRow: { position: 'absolute', right: BUTTON + 8, height: BUTTON },
  labelTouch: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  label: {
    ...tavioTypography.SubtitleSB16,
    textShadowColor: tavioColors.Mono900,
    textShadowRadius: 6,
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: tavioColors.Mono0,
  },
  pressed: { backgroundColor: tavioColors.Mono300 },
  icon: { width: 28, height: 28 },
});
