import { memo } from 'react';
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import { colors, typography } from '@/design-system/tokens';

interface DarkCTAButtonProps {
  onPress: () => void;
  buttonText: string;
  buttonType?: 'primary' | 'outlined';
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The call to action of the vote screens, as wide as there is room. */
export const DarkCTAButton = memo(function DarkCTAButton({
  onPress,
  buttonText,
  buttonType,
  disabled = false,
  containerStyle,
}: DarkCTAButtonProps) {
  const press = useDebouncedPress(onPress);
  const type = buttonType === 'primary' ? PRIMARY : OUTLINED;
  const look = (pressed: boolean) => (disabled ? DISABLED : pressed ? type.pressed : type.default);

  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => press()}
      style={({ pressed }) => [styles.button, look(pressed).button, containerStyle]}
    >
      {({ pressed }) => (
        <Text numberOfLines={1} style={[typography.subtitle_1, look(pressed).text]}>
          {buttonText}
        </Text>
      )}
    </Pressable>
  );
});

const DISABLED = { button: { backgroundColor: colors.mono600 }, text: { color: colors.mono500 } };
const PRIMARY = {
  default: { button: { backgroundColor: colors.violet500 }, text: { color: colors.tavioWhite } },
  pressed: { button: { backgroundColor: colors.violet700 }, text: { color: colors.violet200 } },
};
const outline = { backgroundColor: colors.mono900, borderWidth: 1 };
const OUTLINED = {
  default: {
    button: { ...outline, borderColor: colors.mono200 },
    text: { color: colors.tavioWhite },
  },
  pressed: { button: { ...outline, borderColor: colors.mono400 }, text: { color: colors.mono400 } },
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
});
