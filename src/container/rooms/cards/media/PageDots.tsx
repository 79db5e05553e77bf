/*
 * Draws a dot for each page, with a larger one in another colour for the current page. Pages count
 * from 0, so of three the last is 2, and a number out of range marks none.
 */
import { StyleSheet, View } from 'react-native';
import { tavioColors } from '@/design-system/tokens';

/** Shows which of the pages is in view. */
export const PageDots = ({ count, current }: { count: number; current: number }) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, page) => (
      <View key={page} style={[styles.dot, page === current && styles.current]} />
    ))}
  </View>
);

/**
 * The height of 6 is that of the current dot.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 6,
    marginTop: 8,
  },
  dot: { width: 4, height: 4, borderRadius: 3, backgroundColor: tavioColors.Mono650 },
  current: { width: 6, height: 6, backgroundColor: tavioColors.Mono100 },
});
