import { memo, type ComponentType } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { CHIP_BUTTON_SIZE, CHIP_BUTTON_THEME, TALLER_TOUCH_AREA } from '../../theme';

export interface ChipButtonProps {
  label?: string;
  /** The chip is on. */
  activated?: boolean;
  color?: keyof typeof CHIP_BUTTON_THEME;
  size?: keyof typeof CHIP_BUTTON_SIZE;
  /** Drawn as it is, without props; `CHIP_BUTTON_THEME` names its colour for each state. */
  RightIcon?: ComponentType;
  style?: StyleProp<ViewStyle>;
  /** For a chip that shows only an icon. */
  'aria-label'?: string;
  onPress?: (event: GestureResponderEvent) => void;
}

/** A filter that is on or off. */
export const ChipButton = memo(function ChipButton({
  label,
  activated = false,
  color = 'Secondary',
  size = 'H32',
  RightIcon,
  style,
  onPress,
  'aria-label': ariaLabel,
}: ChipButtonProps) {
  const theme = CHIP_BUTTON_THEME[color];
  const measures = CHIP_BUTTON_SIZE[size];

  return (
    <Pressable
      role="button"
      hitSlop={TALLER_TOUCH_AREA}
      aria-label={ariaLabel}
      aria-pressed={activated}
      aria-selected={activated}
      onPress={onPress}
      style={({ pressed }) => [
        styles.base,
        measures.container,
        theme.default.container(pressed),
        activated && theme.activated.container(pressed),
        style,
      ]}
    >
      {label ? (
        <Text
          allowFontScaling={false}
          style={[
            styles.label,
            measures.text,
            theme.default.text,
            activated && theme.activated.text,
          ]}
        >
          {label}
        </Text>
      ) : null}
      {RightIcon && <RightIcon />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  base: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  // Keeps the icon at the end of a wide chip. A label that grew would make every chip as wide as its row.
  label: { flexShrink: 1, marginRight: 'auto' },
});
