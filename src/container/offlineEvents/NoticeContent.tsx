/*
 * Shows a broadcast's title as a heading, with its description below passed through LinkedText. It
 * holds no state and can stand above either the application form or the result.
 */
import { StyleSheet, Text } from 'react-native';
import { LinkedText } from '@/container/notices';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** What a broadcast is about. */
export const NoticeContent = ({ title, description }: { title: string; description: string }) => (
  <>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <LinkedText text={description} style={styles.description} />
  </>
);

const styles = StyleSheet.create({
  title: { ...tavioTypography.LargetitleSB24, marginHorizontal: 20 },
  description: {
    ...tavioTypography.BodyR14,
    marginTop: 24,
    marginHorizontal: 16,
    color: tavioColors.Mono400,
  },
});
