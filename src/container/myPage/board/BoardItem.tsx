/*
 * Shows an icon and a title above an amount, and turns into a button only if the caller passes
 * onPress.
 */
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

interface BoardItemProps {
  icon: ReactElement;
  title: string;
  /**
   * A number is formatted by formatNumbersOnlyWithComma, while a text is shown just as it comes.
   */
  value: number | string;
  /**
   * Without it the item has no button role and no arrow, and the Pressable is disabled.
   */
  onPress?: () => void;
}

/** One kind of what the fan can spend. */
export function BoardItem({ icon, title, value, onPress }: BoardItemProps) {
  // The amount keeps to one line, and a long one is set in smaller type instead of being cut off.
  return (
    <Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <View style={styles.heading}>
        <View style={styles.icon}>{icon}</View>
        <Text style={styles.title}>{title}</Text>
        {onPress && (
          <View style={styles.arrow}>
            <ChevronRightIcon width={16} color={tavioColors.Mono400} />
          </View>
        )}
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={tavioTypography.TitleSB20}>
        {typeof value === 'number' ? formatNumbersOnlyWithComma(value) : value}
      </Text>
    </Pressable>
  );
}

/**
 * Items side by side share the width equally through flex: 1. The icon's fixed box of 20 makes the
 * titles start at the same distance whatever the icon's own size.
 */
const styles = StyleSheet.create({
  item: { flex: 1, gap: 4, paddingHorizontal: 20 },
  pressed: { opacity: 0.6 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', marginRight: 4 },
  title: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  arrow: { marginLeft: 8 },
});
