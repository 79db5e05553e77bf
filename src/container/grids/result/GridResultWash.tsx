import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

/** The grid's colour, which rises from the foot of the page. */
export const GridResultWash = ({ gridColor }: { gridColor: string }) => (
  <LinearGradient colors={[`${gridColor}00`, `${gridColor}4C`]} style={styles.wash} />
);

const styles = StyleSheet.create({
  wash: { position: 'absolute', bottom: 0, width: '100%', height: 200, pointerEvents: 'none' },
});
