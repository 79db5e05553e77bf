/*
 * Puts a section's title at the start of a row and an optional button at its end. With a button
 * the vertical padding falls from 16 to 14, which makes up for 4 points of a button taller than
 * the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tavioTypography } from '@/design-system/tokens';

interface SectionHeaderProps {
  title: string;
  rightButton?: ReactNode;
}

export const SectionHeader = ({ title, rightButton }: SectionHeaderProps) => (
  <View style={[styles.row, { paddingVertical: rightButton ? 14 : 16 }]}>
    <Text role="heading" style={tavioTypography.TitleSB18}>
      {title}
    </Text>
    {rightButton}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 10,
  },
});
