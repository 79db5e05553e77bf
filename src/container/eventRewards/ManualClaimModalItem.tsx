/*
 * Draws a reward in one column for the large view: picture, title, category and expiry tag. Unlike
 * the cell in the grid it can't be pressed, and its texts may take two lines.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import type { EventRewardClaimItem } from '@/domain/eventRewards';
import { ExpiryTag } from './ExpiryTag';
import { RewardPicture } from './RewardPicture';

interface ManualClaimModalItemProps {
  data: EventRewardClaimItem;
  style?: StyleProp<ViewStyle>;
}

/** A reward to look at. */
export function ManualClaimModalItem({ data, style }: ManualClaimModalItemProps) {
  return (
    <View style={[styles.column, style]}>
      <RewardPicture data={data} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={typography.title_2}>
          {data.title}
        </Text>
        <Text numberOfLines={2} style={styles.category}>
          {data.category}
        </Text>
      </View>
      <ExpiryTag endedAt={data.endedAt} textStyle={typography.subtitle_3} />
    </View>
  );
}

/**
 * The margin adds to the gap of the column: 20 between picture and texts, but 12 between texts and
 * tag.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  texts: { gap: 4, marginTop: 8 },
  category: { ...typography.paragraph_1, color: colors.mono400 },
});
