import type { ReactElement } from 'react';
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { fillParent, MODAL_BUTTON_THEME, TALLER_TOUCH_AREA } from '../../theme';
import { tavioColors, tavioTypography } from '../../tokens';

interface ModalButtonProps {
  text: string;
  color?: keyof typeof MODAL_BUTTON_THEME;
  onPress?: () => void;
  leftIcon?: () => ReactElement;
  rightIcon?: () => ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The flat text button of overlays. */
export function ModalButton({
  text,
  color = 'Primary',
  onPress,
  leftIcon,
  rightIcon,
  containerStyle,
}: ModalButtonProps) {
  return (
    <Pressable
      role="button"
      hitSlop={TALLER_TOUCH_AREA}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, containerStyle]}
    >
      {leftIcon?.()}
      <Text style={[tavioTypography.BodyM14, MODAL_BUTTON_THEME[color].text]}>{text}</Text>
      {rightIcon?.()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 4,
    borderRadius: 8,
    ...fillParent(tavioTypography.BodyM14, 4),
  },
  pressed: { backgroundColor: tavioColors.Mono700 },
});
