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
import { useDebouncedPress } from '../../hooks/useDebouncedPress';
import { OUTLINED_BUTTON_SIZE, OUTLINED_BUTTON_THEME } from '../../theme';

export interface OutlinedButtonProps {
  text?: string;
  color?: keyof typeof OUTLINED_BUTTON_THEME;
  size?: keyof typeof OUTLINED_BUTTON_SIZE;
  containerStyle?: StyleProp<ViewStyle>;
  leftIcon?: () => ReactElement;
  rightIcon?: () => ReactElement;
  onPress?: (event: GestureResponderEvent) => void;
}

/** A framed row: icon and label at its start, another icon at its end. */
export function OutlinedButton({
  text,
  color = 'Assistive',
  size = 'M14',
  containerStyle,
  leftIcon,
  rightIcon,
  onPress,
}: OutlinedButtonProps) {
  const onDebouncedPress = useDebouncedPress(onPress);
  const theme = OUTLINED_BUTTON_THEME[color];
  const measures = OUTLINED_BUTTON_SIZE[size];

  return (
    <Pressable
      role="button"
      onPress={onDebouncedPress}
      style={({ pressed }) => [
        styles.base,
        (pressed ? theme.pressed : theme.default).button,
        measures.button,
        containerStyle,
      ]}
    >
      <View style={styles.start}>
        {leftIcon?.()}
        <Text numberOfLines={1} style={[styles.label, measures.text, theme.default.text]}>
          {text}
        </Text>
      </View>
      {rightIcon?.()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  label: { flexShrink: 1, paddingHorizontal: 4 },
});
