/*
 * Renders one line of the full group list: rank, picture, name with share, and count. It holds no
 * state, and a press goes straight to the parent, which knows the row's index.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { percentText, type ParsedChartItem } from '../doughnutChart/chartItems';
import { GroupPicture } from './GroupPicture';

interface GroupRowProps {
  /**
   * The percentage is already worked out, because a row does not know the total.
   */
  group: ParsedChartItem;
  /** From 1. The first one wears its colour. */
  position: number;
  /**
   * Called without the group; the caller binds which one it is.
   */
  onPress: () => void;
}

export function GroupRow({ group, position, onPress }: GroupRowProps) {
  // False for other rows, which a style array ignores. It has to come after the base style, or the
  // grey there would win.
  const highlight = position === 1 && { color: group.color };
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text style={[styles.position, highlight]}>{position}</Text>
      <GroupPicture group={group} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {group.name}
        </Text>
        <Text style={styles.share}>{percentText(group.percentage)}</Text>
      </View>
      <Text style={[styles.count, highlight]}>{formatNumbersOnlyWithComma(group.count)}</Text>
    </Pressable>
  );
}

/**
 * The minimum width of the rank keeps one-digit and two-digit rows aligned. Name and share take
 * the free space, which pushes the count to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingHorizontal: 16,
  },
  pressed: { backgroundColor: tavioColors.Mono800 },
  position: {
    ...tavioTypography.BodyM14,
    minWidth: 20,
    textAlign: 'center',
    color: tavioColors.Mono400,
  },
  texts: { flex: 1 },
  name: tavioTypography.SubtitleSB16,
  share: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  count: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono200 },
});
