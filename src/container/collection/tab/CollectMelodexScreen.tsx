/*
 * Fills the page with one centred message in place of any content, and reads no data itself.
 */
import { StyleSheet, View } from 'react-native';
import { ComingSoonMessage } from '@/navigation/main/ComingSoonMessage';

/** Albums are on their way. */
export const CollectMelodexScreen = () => (
  <View style={styles.page}>
    <ComingSoonMessage />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
