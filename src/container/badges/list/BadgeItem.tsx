/*
 * Draws one cell of the badge grid: the picture, the title with a star for the main badge, and the
 * day it was granted. A label marks a badge granted within the last two days. Age is worked out
 * anew at each render and no timer runs, so the label goes at the first render after that time.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { NewBadgeLabel } from '@/design-system/components/texts';
import { StarredIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { convertISO8601ToFormattedDate, parseIsoTime } from '@/utils/time';

interface BadgeItemProps {
  thumbnail: string;
  title: string;
  grantedAt: string;
  /** It is the fan's main badge. */
  isPrimary: boolean;
  /**
   * Applied last, so the caller's values win over those of the cell; the list uses it to share out
   * the width of a row.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/**
 * Two days, or 172,800,000 milliseconds.
 */
const NEW_FOR_MS = 48 * 60 * 60 * 1000;

function isNew(grantedAt: string): boolean {
  // When no time can be parsed, 0 stands in for it. The age is then counted from 1970 and far
  // exceeds the limit, so such a badge is not new.
  const age = Date.now() - (parseIsoTime(grantedAt)?.getTime() ?? 0);
  // A badge granted 47 hours ago is new and one of 49 hours is not. A grant time ahead of the
  // device's clock gives a negative age and no label.
  return age >= 0 && age <= NEW_FOR_MS;
}

/** A badge in the list. */
export const BadgeItem = ({
  thumbnail,
  title,
  grantedAt,
  isPrimary,
  style,
  onPress,
}: BadgeItemProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.cell, pressed && styles.pressed, style]}
  >
    {isNew(grantedAt) && <NewBadgeLabel style={styles.new} />}
    <Picture source={thumbnail} contentFit="contain" accessibilityLabel="" style={styles.picture} />
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {isPrimary && <StarredIcon width={12} color={tavioColors.Yellow500} />}
    </View>
    <Text numberOfLines={1} style={styles.date}>
      {convertISO8601ToFormattedDate(grantedAt, 'yyyy.MM.dd')}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  pressed: { opacity: 0.6 },
  new: { position: 'absolute', top: 4, left: 0 },
  picture: { width: '88%', minWidth: 72, maxWidth: 140, aspectRatio: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2, maxWidth: '100%', marginTop: 8 },
  title: { ...tavioTypography.BodyM14, flexShrink: 1 },
  date: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
