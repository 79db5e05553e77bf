import { StyleSheet, Text } from 'react-native';
import { colors, typography } from '../../tokens';

/** What an older screen is about: its title, and a quieter text below. */
export const CentredHeading = ({ title, description }: { title: string; description: string }) => (
  <>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.description}>{description}</Text>
  </>
);

const styles = StyleSheet.create({
  title: { ...typography.title_1, color: colors.tavioWhite, textAlign: 'center' },
  description: {
    ...typography.paragraph_2,
    marginTop: 12,
    color: colors.mono300,
    textAlign: 'center',
  },
});
