/*
 * Draws a box with a title above a comma-formatted number, sized to share its row evenly with
 * others.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

/** One count, in its box. */
export const OverviewItem = ({ title, value }: { title: string; value: number }) => (
  <View style={styles.box}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.value}>{formatNumbersOnlyWithComma(value)}</Text>
  </View>
);

/**
 * Boxes in one row stretch to the height of the tallest. With space-between the numbers then stay
 * level at the bottom, even when only one of the titles wraps.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  title: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  value: { ...tavioTypography.TitleM20, color: tavioColors.Violet300 },
});
