import { StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

/** What a list of artists is for. */
export const ArtistsHeading = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.heading}>
    <Text role="heading" style={[typography.title_1, styles.text]}>
      {title}
    </Text>
    <Text style={[typography.paragraph_1, styles.text, styles.description]}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 12, marginBottom: 44 },
  text: { textAlign: 'center' },
  description: { color: colors.mono400, lineHeight: 24 },
});
