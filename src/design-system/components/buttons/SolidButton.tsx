import type { ReactElement } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useDebouncedPress } from '../../hooks/useDebouncedPress';
import { SOLID_BUTTON_SIZE, SOLID_BUTTON_THEME, TALLER_TOUCH_AREA } from '../../theme';

export interface SolidButtonProps {
  text?: string;
  color?: keyof typeof SOLID_BUTTON_THEME;
  size?: keyof typeof SOLID_BUTTON_SIZE;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  leftIcon?: () => ReactElement;
  rightIcon?: () => ReactElement;
  content?: () => ReactElement;
  onPress?: (event: GestureResponderEvent) => void;
}

/**
 * The filled call to action. It fills its parent along the parent's main axis and stacks its
 * children; a caller that wants an icon beside the label passes a row direction.
 */
export function SolidButton({
  text,
  color = 'Primary',
  size = 'H52',
  disabled = false,
  containerStyle,
  leftIcon,
  rightIcon,
  content,
  onPress,
}: SolidButtonProps) {
  const onDebouncedPress = useDebouncedPress(onPress);
  const theme = SOLID_BUTTON_THEME[color];
  const measures = SOLID_BUTTON_SIZE[size];
  const rest = disabled ? theme.disabled : theme.default;

  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={size === 'H32' ? TALLER_TOUCH_AREA : undefined}
      onPress={onDebouncedPress}
      style={({ pressed }) => [
        styles.base,
        pressed && !disabled ? theme.pressed.button : rest.button,
        measures.button,
        containerStyle,
      ]}
    >
      {leftIcon?.()}
      <Text numberOfLines={1} style={[styles.label, measures.text, rest.text]}>
        {text}
      </Text>
      {rightIcon?.()}
      {content?.()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  base: { alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
});
