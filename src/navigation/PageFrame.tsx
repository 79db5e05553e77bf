import { useFocusEffect } from '@react-navigation/native';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_PRESS_MS } from './doublePress';

/**
 * Lies around each page. A press may bring another page to the front, and the native stack hands all
 * further touches to it at once. Of a double press, the second half must press nothing there.
 */
export function PageFrame({ children }: { children: ReactNode }) {
  const inFrontSince = useRef(0);
  useFocusEffect(() => {
    inFrontSince.current = performance.now();
  });
  return (
    <View
      onStartShouldSetResponderCapture={() =>
        performance.now() - inFrontSince.current < DOUBLE_PRESS_MS
      }
      style={styles.page}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
