/*
 * Sets a title and an optional smaller line beside a control that the caller builds, so the row
 * itself neither reacts to presses nor knows whether the setting is on.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface NotiInfoRowProps {
  title: string;
  /**
   * Without it the title stands alone, and the row is still at least 52 high.
   */
  subTitle?: string;
  /** The row's switch. */
  rightComponent: ReactElement;
}

/** A setting that is on or off. */
export function NotiInfoRow({ title, subTitle, rightComponent }: NotiInfoRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={tavioTypography.BodyR16}>{title}</Text>
        {subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
      </View>
      {rightComponent}
    </View>
  );
}

/**
 * The texts take all the width that the switch leaves, which keeps the switch at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 52,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 4 },
  subTitle: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
});
