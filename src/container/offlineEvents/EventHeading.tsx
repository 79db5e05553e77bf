/*
 * Draws a text as a heading, also for screen readers, with the same margin on all sides.
 */
import { StyleSheet, Text } from 'react-native';
import { tavioTypography } from '@/design-system/tokens';

export const EventHeading = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ title: { ...tavioTypography.TitleSB18, margin: 16 } });
