/*
 * Renders one centred, muted line of text, already translated by the caller, for sections whose
 * list turned out to be empty.
 */
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Says that a section has nothing to show. */
export const EmptySection = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

const styles = StyleSheet.create({
  text: {
    ...tavioTypography.BodyR14,
    paddingHorizontal: 16,
    paddingVertical: 24,
    textAlign: 'center',
    color: tavioColors.Mono500,
  },
});
