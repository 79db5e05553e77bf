/*
 * Draws a pressable icon with an accessible name, lit by a background while it is held down.
 * Callers without an on and off state leave `isOn` out, and `aria-pressed` then stays unset.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { IconComponent } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { leavesFocus } from '@/platform/keyboard';

interface ShowButtonProps {
  Icon: IconComponent;
  /** What the button does. */
  label: string;
  /** For one that switches something on and off. */
  isOn?: boolean;
  /**
   * Called without the press event, so a function with optional parameters, such as a navigation
   * action, can be passed directly.
   */
  onPress: () => void;
}

/** An icon over the show. */
export const ShowButton = ({ Icon, label, isOn, onPress }: ShowButtonProps) => (
  <Pressable
    {...leavesFocus}
    role="button"
    aria-label={label}
    aria-pressed={isOn}
    hitSlop={4}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon width={28} height={28} color={tavioColors.Mono0} />
  </Pressable>
);

/**
 * With a `hitSlop` of 4 on each side, the 36 point button answers to touches over 44 points.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 8,
  },
  pressed: { backgroundColor: tavioColors.Dim50Mono650 },
});
