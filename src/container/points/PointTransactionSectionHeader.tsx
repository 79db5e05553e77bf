/*
 * Renders a day as a heading, so that a screen reader can tell it from the rows; the text arrives
 * already formatted.
 */
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** The day of the rows below. */
export const PointTransactionSectionHeader = ({ title }: { title: string }) => (
  <Text role="heading" style={styles.day}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  day: {
    ...tavioTypography.SubtitleSB14,
    paddingTop: 12,
    paddingHorizontal: 16,
    color: tavioColors.Mono500,
  },
});
