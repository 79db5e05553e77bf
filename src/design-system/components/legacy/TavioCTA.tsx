import { memo, type ReactElement } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useDebouncedPress } from '../../hooks/useDebouncedPress';
import { colors, typography } from '../../tokens';

interface TavioCTAProps {
  onPress: () => void;
  buttonText?: string;
  disabled?: boolean;
  activeOpacity?: number;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  iconLeft?: () => ReactElement;
  iconRight?: () => ReactElement;
}

/** The older call to action. */
export const TavioCTA = memo(function TavioCTA({
  onPress,
  buttonText,
  disabled,
  activeOpacity = 1,
  containerStyle,
  buttonStyle,
  buttonTextStyle,
  iconLeft,
  iconRight,
}: TavioCTAProps) {
  const press = useDebouncedPress(onPress);
  return (
    <View style={containerStyle}>
      <TouchableOpacity
        role="button"
        disabled={disabled}
        activeOpacity={activeOpacity}
        onPress={() => press()}
        style={[styles.button, disabled && styles.disabledButton, buttonStyle]}
      >
        {iconLeft?.()}
        <Text style={[styles.label, disabled && styles.disabledLabel, buttonTextStyle]}>
          {buttonText}
        </Text>
        {iconRight?.()}
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 327,
    maxWidth: '100%',
    height: 44,
    borderRadius: 12,
    backgroundColor: colors.violet500,
  },
  disabledButton: { backgroundColor: colors.mono600 },
  label: { ...typography.subtitle_1, flexShrink: 1, color: colors.tavioWhite },
  disabledLabel: { color: colors.mono500 },
});
