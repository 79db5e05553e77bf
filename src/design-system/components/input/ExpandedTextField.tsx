import { useState } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';
import { cutText } from './cutText';
import { useBlurWithKeyboard } from './useBlurWithKeyboard';

interface ExpandedTextFieldProps {
  value: string;
  /** Gets every new text, already cut to `maxLength`. */
  onChangeText: (text: string) => void;
  height: number;
  placeholder?: string;
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
  showTextLength?: boolean;
  maxLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Several lines of text in a box. */
export function ExpandedTextField({
  value,
  onChangeText,
  height,
  placeholder = '',
  autoFocus = false,
  keyboardType = 'default',
  showTextLength = false,
  maxLength = 1000,
  containerStyle,
}: ExpandedTextFieldProps) {
  const input = useBlurWithKeyboard();
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={[styles.box, { height }, isFocused && styles.focused, containerStyle]}>
      <TextInput
        ref={input}
        multiline
        value={value}
        placeholder={placeholder}
        placeholderTextColor={tavioColors.Mono500}
        selectionColor={tavioColors.Violet400}
        cursorColor={tavioColors.Violet400}
        autoFocus={autoFocus}
        autoCapitalize="none"
        keyboardType={keyboardType}
        onChangeText={(text) => onChangeText(cutText(text, maxLength))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.input}
      />
      {showTextLength && <Text style={styles.length}>{`${value.length}/${maxLength}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: tavioColors.Mono750 },
  focused: { backgroundColor: tavioColors.Mono700 },
  input: {
    ...tavioTypography.BodyR16,
    flex: 1,
    padding: 0,
    textAlignVertical: 'top',
    color: tavioColors.Mono300,
  },
  length: { ...tavioTypography.CaptionM12, textAlign: 'right', color: tavioColors.Mono500 },
});
