import type { ComponentType, ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { IconProps } from '../../icons';
import { TEXT_BUTTON_SIZE, TEXT_BUTTON_THEME, TALLER_TOUCH_AREA } from '../../theme';

export interface TextButtonProps {
  /** A text, or inline text elements. */
  text?: ReactNode;
  color?: keyof typeof TEXT_BUTTON_THEME;
  size?: keyof typeof TEXT_BUTTON_SIZE;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  LeftIcon?: ComponentType<IconProps>;
  RightIcon?: ComponentType<IconProps>;
  onPress?: (event: GestureResponderEvent) => void;
}

/** A label without a frame, with optional icons in its colour. */
export function TextButton({
  text,
  color = 'Primary',
  size = 'H32',
  disabled = false,
  containerStyle,
  LeftIcon,
  RightIcon,
  onPress,
}: TextButtonProps) {
  const theme = TEXT_BUTTON_THEME[color];
  const measures = TEXT_BUTTON_SIZE[size];
  const label = disabled ? theme.disabled.text : theme.default.text;
  const icon = { ...measures.icon, color: label.color };

  return (
    <Pressable
      role="button"
      hitSlop={TALLER_TOUCH_AREA}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.base,
        measures.button,
        pressed ? theme.pressed.button : theme.default.button,
        containerStyle,
      ]}
    >
      {LeftIcon && <LeftIcon {...icon} />}
      <Text style={[styles.label, measures.text, label]}>{text}</Text>
      {RightIcon && <RightIcon {...icon} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  base: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
