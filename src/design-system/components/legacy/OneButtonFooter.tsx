import { memo, type ReactElement } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useDebouncedPress } from '../../hooks/useDebouncedPress';
import { colors, fonts } from '../../tokens';

interface OneButtonFooterProps {
  onPress: () => void;
  buttonText?: string;
  /** Only stops presses: the caller colours the button. */
  disabled?: boolean;
  buttonWidth?: DimensionValue;
  buttonColor?: ColorValue;
  buttonTextColor?: ColorValue;
  borderWidth?: number;
  borderColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  iconLeft?: () => ReactElement;
  iconRight?: () => ReactElement;
}

/** The older button at the foot of a screen. */
export const OneButtonFooter = memo(function OneButtonFooter({
  onPress,
  buttonText,
  disabled,
  buttonWidth,
  buttonColor,
  buttonTextColor,
  borderWidth,
  borderColor,
  containerStyle,
  iconLeft,
  iconRight,
}: OneButtonFooterProps) {
  const press = useDebouncedPress(onPress);
  return (
    <View style={[styles.footer, containerStyle]}>
      <TouchableOpacity
        role="button"
        disabled={disabled}
        activeOpacity={1}
        onPress={() => press()}
        style={[
          styles.button,
          buttonWidth !== undefined && { width: buttonWidth },
          buttonColor !== undefined && { backgroundColor: buttonColor },
          borderWidth !== undefined && { borderWidth },
          borderColor !== undefined && { borderColor, borderWidth: 1 },
        ]}
      >
        {iconLeft?.()}
        <Text style={[styles.label, buttonTextColor !== undefined && { color: buttonTextColor }]}>
          {buttonText}
        </Text>
        {iconRight?.()}
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: {
    width: 375,
    maxWidth: '100%',
    marginBottom: 24,
    paddingHorizontal: 24,
    justifyContent: 'center',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 327,
    maxWidth: '100%',
    height: 44,
    borderRadius: 12,
    backgroundColor: colors.violet500,
  },
  label: {
    flexShrink: 1,
    fontFamily: fonts.pretenMedium500,
    fontSize: 16,
    color: colors.tavioWhite,
  },
});
