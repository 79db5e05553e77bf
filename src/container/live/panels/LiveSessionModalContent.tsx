/*
 * Wraps a modal's content in a scrolling area and reports when it is shown.
 */
import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface LiveSessionModalContentProps {
  children: ReactNode;
  /** Called when the content is shown, and again with each new function. */
  onView?: () => void;
}

export function LiveSessionModalContent({ children, onView }: LiveSessionModalContentProps) {
  // A caller that passes a new function on every render is called after every render, so onView
  // should keep its identity.
  useEffect(() => {
    onView?.();
  }, [onView]);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      style={styles.area}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

/**
 * Short content keeps its own height, and beyond 132 points it scrolls.
 */
const styles = StyleSheet.create({
  area: { maxHeight: 132, marginTop: 8 },
  content: { gap: 8 },
});
