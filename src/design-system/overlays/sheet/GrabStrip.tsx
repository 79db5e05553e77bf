import { StyleSheet, View } from 'react-native';
import { colors } from '../../tokens';

/** The upper edge of a sheet, with the bar that invites to drag it. */
export const GrabStrip = ({ color = colors.mono600 }: { color?: string }) => (
  <View style={styles.strip}>
    <View style={[styles.bar, { backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  strip: { width: '100%', height: 40, paddingTop: 12, alignItems: 'center' },
  bar: { width: 48, height: 6, borderRadius: 3 },
});
