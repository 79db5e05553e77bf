/*
 * Shows a title with a description below it, as the head of both the cause list and the text
 * field; the title has the heading role for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface ReportHeadingProps {
  title: string;
  description: string;
}

export const ReportHeading = ({ title, description }: ReportHeadingProps) => (
  <View style={styles.heading}>
    <Text role="heading" style={tavioTypography.TitleSB20}>
      {title}
    </Text>
    <Text style={styles.description}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: 8, paddingBottom: 20 },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono300 },
});
