/*
 * Groups menu entries under a title that screen readers announce as a heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Entries that belong together, under their heading. */
export const MenuSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The title's horizontal padding of 20 equals that of MyPageRowButton, so heading and rows share
 * one left edge. Change both together.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 8 },
  title: {
    ...tavioTypography.SubtitleSB14,
    color: tavioColors.Mono400,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
});
