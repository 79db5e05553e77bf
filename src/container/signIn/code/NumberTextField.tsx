import { useState, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  useWindowDimensions,
  View,
  type TextInputKeyPressEvent,
} from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface NumberTextFieldProps {
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (text: string) => void;
  onKeyPress: (event: TextInputKeyPressEvent) => void;
  autoFocus?: boolean;
  label: string;
}

/** One field of a code. It takes six characters, so that a whole code can be pasted into it. */
export function NumberTextField({ ref, value, label, ...input }: NumberTextFieldProps) {
  const { width } = useWindowDimensions();
  const [isFocused, setFocused] = useState(false);

  return (
    <View
      style={[
        styles.box,
        { width: width > 323 ? 42 : 34 },
        (isFocused || value !== '') && styles.activeBox,
      ]}
    >
      <TextInput
        {...input}
        ref={ref}
        value={value}
        aria-label={label}
        keyboardType="numeric"
        autoComplete="one-time-code"
        maxLength={6}
        selectionColor={tavioColors.Violet400}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 48, borderRadius: 12, backgroundColor: tavioColors.Mono750, overflow: 'hidden' },
  activeBox: { backgroundColor: tavioColors.Mono700 },
  input: {
    ...tavioTypography.BodyR16,
    width: '100%',
    height: '100%',
    padding: 0,
    lineHeight: 20,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
});
