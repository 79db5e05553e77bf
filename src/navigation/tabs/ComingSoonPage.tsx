import { StyleSheet, View } from 'react-native';
import { ComingSoonMessage } from '../main/ComingSoonMessage';

/** A page of Home whose feature is on its way. */
export default function ComingSoonPage() {
  return (
    <View style={styles.page}>
      <ComingSoonMessage />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
