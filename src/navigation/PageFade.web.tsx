import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** By this mark `public/index.html` knows what fades in. */
const MARK = { dataSet: { page: '' } } as ViewProps;

/** In browsers the stack shows and hides its pages at once. Here each fades in whenever it is shown. */
export const PageFade = ({ children }: { children: ReactNode }) => (
  <View {...MARK} style={styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
