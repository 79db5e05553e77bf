/*
 * Draws a label and, under it, a pressable box with a text. Nothing can be typed into it; a press
 * goes straight to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LabelledBoxProps {
  /**
   * Stands above the box and is its accessible name as well, so a screen reader announces it for
   * the button.
   */
  label: string;
  /**
   * Missing and empty are treated alike: both bring up the placeholder in its own colour.
   */
  text?: string;
  /** Shows while there is no text. */
  placeholder?: string;
  /**
   * A lower limit only, so a longer text still makes the box grow.
   */
  minHeight?: number;
  onPress: () => void;
}

/** A text that looks like a field and opens the page that changes it. */
export function LabelledBox({ label, text, placeholder, minHeight, onPress }: LabelledBoxProps) {
  return (
    <View style={styles.block}>
      <Text style={styles.label}>{label}</Text>
      <Pressable
        role="button"
        aria-label={label}
        onPress={onPress}
        style={({ pressed }) => [styles.box, { minHeight }, pressed && styles.pressed]}
      >
        <Text style={[styles.text, !text && styles.placeholder]}>{text || placeholder}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  label: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  box: { padding: 16, borderRadius: 12, backgroundColor: tavioColors.Mono750 },
  pressed: { backgroundColor: tavioColors.Mono700 },
  text: { ...tavioTypography.BodyR16, color: tavioColors.Mono300 },
  placeholder: { color: tavioColors.Mono500 },
});
