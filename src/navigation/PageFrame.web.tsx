import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { DOUBLE_PRESS_MS } from './doublePress';

/** By this mark `public/index.html` knows what fades in. */
const MARK = { dataSet: { page: '' } } as ViewProps;

/** In browsers the stack shows and hides its pages at once. Here each fades in whenever it is shown. */
export const PageFrame = ({ children }: { children: ReactNode }) => (
  <View {...MARK} style={styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });

let last: { page: Element | null; at: number } | undefined;

/**
 * A press may bring another page to the front, or open or close a dialog. Of a double press, the second
 * half presses nothing there.
 */
function keepDoublePress(click: MouseEvent) {
  const page = (click.target as Element).closest('[data-page], [role=dialog]');
  // The browser counts the presses that follow each other in one place.
  const isSecond = click.detail > 1 && last && click.timeStamp - last.at < DOUBLE_PRESS_MS;
  if (isSecond && page !== last?.page) click.stopPropagation();
  else last = { page, at: click.timeStamp };
}
window.addEventListener('click', keepDoublePress, { capture: true });
