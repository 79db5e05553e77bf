import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Chips on one line. Two long ones reach a little into the edge of a narrow card. */
export const LabelRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
