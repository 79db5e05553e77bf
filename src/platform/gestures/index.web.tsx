import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Gestures need a common root on a phone only, and the library of gestures is large. */
export const GestureHandlerRootView = ({ children }: { children: ReactNode }) => (
  <View style={styles.root}>{children}</View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
