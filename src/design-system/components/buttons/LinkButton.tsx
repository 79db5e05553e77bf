import type { ReactElement } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { LINK_BUTTON_SIZE, LINK_BUTTON_THEME, TALLER_TOUCH_AREA } from '../../theme';

export interface LinkButtonProps {
  text?: string;
  color?: keyof typeof LINK_BUTTON_THEME;
  size?: keyof typeof LINK_BUTTON_SIZE;
  containerStyle?: StyleProp<ViewStyle>;
  /** Takes no presses; the look stays the same. */
  disabled?: boolean;
  leftIcon?: () => ReactElement;
  rightIcon?: () => ReactElement;
  onPress?: (event: GestureResponderEvent) => void;
}

/** An underlined text. */
export function LinkButton({
  text,
  color = 'Primary',
  size = 'M14',
  containerStyle,
  disabled,
  leftIcon,
  rightIcon,
  onPress,
}: LinkButtonProps) {
  const theme = LINK_BUTTON_THEME[color];
  const measures = LINK_BUTTON_SIZE[size];
  const label = theme.default.text;

  return (
    <Pressable
      role="button"
      hitSlop={TALLER_TOUCH_AREA}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.base,
        measures.button,
        (pressed ? theme.pressed : theme.default).button,
        containerStyle,
      ]}
    >
      {leftIcon?.()}
      <View style={styles.text}>
        {/* Drawn beneath the text, so that it runs on behind the letters that reach below the line. */}
        <View style={[styles.underline, { backgroundColor: label.color }]} />
        <Text style={[measures.text, label]}>{text}</Text>
      </View>
      {rightIcon?.()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  base: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 2, height: 1 },
});
