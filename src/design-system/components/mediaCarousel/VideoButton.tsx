import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../icons';
import { tavioColors } from '../../tokens';

interface VideoButtonProps {
  label: string;
  Icon: IconComponent;
  iconSize: number;
  size: number;
  hitSlop?: number;
  style?: ViewStyle;
  onPress: () => void;
}

export function VideoButton({
  label,
  Icon,
  iconSize,
  size,
  hitSlop,
  style,
  onPress,
}: VideoButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={hitSlop}
      onPress={onPress}
      style={({ pressed }) => [
        styles.disc,
        { width: size, height: size },
        pressed && styles.pressed,
        style,
      ]}
    >
      <Icon width={iconSize} color={tavioColors.Mono0} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: tavioColors.Dim70Mono800,
  },
  pressed: { backgroundColor: tavioColors.Dim50Mono650 },
});
