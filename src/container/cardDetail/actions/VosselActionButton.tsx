/*
 * Draws a round button for something that is on or off. The state belongs to the caller: a press
 * just calls onPress, and the look changes once isApplyed comes back different. Icon, colour and
 * aria-pressed all follow that one flag.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { IconComponent } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';

interface VosselActionButtonProps {
  /** What the button switches on and off. */
  'aria-label': string;
  isApplyed: boolean;
  ApplyedIcon: IconComponent;
  UnapplyedIcon: IconComponent;
  onPress: () => void;
}

export function VosselActionButton({
  'aria-label': ariaLabel,
  isApplyed,
  ApplyedIcon,
  UnapplyedIcon,
  onPress,
}: VosselActionButtonProps) {
  const Icon = isApplyed ? ApplyedIcon : UnapplyedIcon;
  return (
    <Pressable
      role="button"
      aria-label={ariaLabel}
      aria-pressed={isApplyed}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon width={28} color={isApplyed ? tavioColors.Violet300 : tavioColors.Mono0} />
    </Pressable>
  );
}

/**
 * A radius of 22 on a 44 point square makes a circle, and the 28 point icon leaves 8 points free
 * at either side.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  pressed: { backgroundColor: tavioColors.Dim30Mono0 },
});
