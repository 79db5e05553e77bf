/*
 * Draws one cell of the reward grid: the picture, which can be pressed, with title, category and
 * expiry tag below. The cell sets the width, and the picture derives its height from that.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import type { EventRewardClaimItem } from '@/domain/eventRewards';
import { ExpiryTag } from './ExpiryTag';
import { RewardPicture } from './RewardPicture';

interface ManualClaimItemProps {
  data: EventRewardClaimItem;
  /** Its width. */
  size?: number;
  /**
   * Isn't called for a claimed reward, as the Pressable is disabled then.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A reward in the grid. Its card can be looked at until it has been asked for. */
export function ManualClaimItem({ data, size = 109, onPress, style }: ManualClaimItemProps) {
  // style comes after the width, so a width in it would win over size. The title is the label of
  // the button because the picture has an empty one.
  return (
    <View style={[styles.cell, { width: size }, style]}>
      <Pressable
        role="button"
        aria-label={data.title}
        disabled={data.isClaimed}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <RewardPicture data={data} />
      </Pressable>
      <View>
        <Text numberOfLines={1} style={typography.subtitle_3}>
          {data.title}
        </Text>
        <Text numberOfLines={1} style={styles.category}>
          {data.category}
        </Text>
      </View>
      <ExpiryTag endedAt={data.endedAt} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { gap: 4 },
  pressed: { opacity: 0.7 },
  category: { ...typography.paragraph_4, color: colors.mono400 },
});
