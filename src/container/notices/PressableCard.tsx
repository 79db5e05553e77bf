/*
 * Lays out whatever it is given as a pressable row with an arrow at its end. It knows nothing of
 * its content, so lists of different things can share it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';

/** A row of a list, as a card that opens something. */
export function PressableCard({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.content}>{children}</View>
      <ChevronRightIcon color={tavioColors.Mono500} />
    </Pressable>
  );
}

/**
 * The pressed style comes after card in the array and so replaces its background. The content
 * takes the width that the arrow leaves.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // With the border, 16.
    padding: 15,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  pressed: { backgroundColor: tavioColors.Mono750 },
  content: { flex: 1 },
});
