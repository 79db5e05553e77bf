import { memo } from 'react';
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import { colors, typography } from '@/design-system/tokens';

interface EllipseButtonProps {
  onPress: () => void;
  buttonText: string;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A round button that floats over a list. */
export const EllipseButton = memo(function EllipseButton({
  onPress,
  buttonText,
  disabled = false,
  containerStyle,
}: EllipseButtonProps) {
  const press = useDebouncedPress(onPress);
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => press()}
      style={({ pressed }) => [
        styles.button,
        pressed && styles.pressed,
        disabled && styles.disabled,
        containerStyle,
      ]}
    >
      {({ pressed }) => (
        <Text style={[styles.text, pressed && styles.pressedText, disabled && styles.disabledText]}>
          {buttonText}
        </Text>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: colors.violet500,
  },
  pressed: { backgroundColor: colors.violet700 },
  disabled: { backgroundColor: colors.mono600 },
  text: { ...typography.subtitle_1, color: colors.tavioWhite, textAlign: 'center' },
  pressedText: { color: colors.violet200 },
  disabledText: { color: colors.mono400 },
});
