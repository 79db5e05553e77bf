/*
 * Draws the amount as a large, centred number input with its unit below. It holds no amount
 * itself: the text comes from the amount prop, and what is typed goes up raw for the caller to
 * parse.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useBlurWithKeyboard } from '@/design-system/components/input';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface AmountFieldProps {
  /**
   * Undefined leaves the field empty, so the placeholder 0 shows.
   */
  amount?: number;
  isTooMuch: boolean;
  onTextChange: (text: string) => void;
}

/** So many digits fit at full size on a narrow phone. */
const FULL_SIZE_DIGITS = 5;

/** How many tokens the fan spends, as one big number. */
export function AmountField({ amount, isTooMuch, onTextChange }: AmountFieldProps) {
  const input = useBlurWithKeyboard();
  const text = amount === undefined ? '' : String(amount);
  // Shrinks the digits in proportion past five: ten are drawn at half size, while one to five keep
  // the full size because the divisor never drops below five.
  const fontSize =
    (tavioTypography.NumB60.fontSize * FULL_SIZE_DIGITS) / Math.max(text.length, FULL_SIZE_DIGITS);

  // Later styles win: violet by default, grey for a missing amount or 0, red for too much. The
  // input keeps its height of 80 while the font shrinks, so the unit below stays put.
  return (
    <View style={styles.block}>
      <TextInput
        ref={input}
        autoFocus
        aria-label="VUNO"
        value={text}
        placeholder="0"
        placeholderTextColor={tavioColors.Mono600}
        selectionColor={tavioColors.Violet400}
        cursorColor={tavioColors.Violet400}
        keyboardType="number-pad"
        maxLength={12}
        onChangeText={onTextChange}
        style={[
          styles.input,
          { fontSize },
          !amount && { color: tavioColors.Mono600 },
          isTooMuch && { color: tavioColors.Red400 },
        ]}
      />
      <Text style={styles.unit}>VUNO</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', alignSelf: 'stretch', gap: 4 },
  input: {
    ...tavioTypography.NumB60,
    // Of a line lower than its digits, a phone would cut them off.
    lineHeight: undefined,
    width: '100%',
    height: 80,
    paddingVertical: 0,
    color: tavioColors.Violet300,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  unit: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono400 },
});
