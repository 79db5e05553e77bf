import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Something that is known of the fan. */
export const AccountInfoRow = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.description}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 20, paddingVertical: 12 },
  title: { ...tavioTypography.BodyR16, width: 120, color: tavioColors.Mono400 },
  // A browser would let an address without a blank run out of the row.
  description: { ...tavioTypography.BodyR16, flex: 1, minWidth: 0, textAlign: 'right' },
});
