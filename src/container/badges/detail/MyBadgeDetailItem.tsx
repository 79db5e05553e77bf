/*
 * Draws the middle of the badge page: the picture, the title, the line that places the badge, and
 * how many users have acquired it. It is purely a function of its props, and scrolls when the
 * content is taller than the room it gets.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { BadgeDetail } from '@/domain/badges';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { categoryLine } from '../categoryLine';

type MyBadgeDetailItemProps = Pick<
  BadgeDetail,
  'title' | 'image' | 'badgeCategory' | 'acquiredUserCount' | 'season'
>;

/**
 * The props left over after the named ones are badgeCategory and season, which is exactly what
 * categoryLine takes. A field added to the Pick above would slip into that rest object too, unless
 * it is named here.
 */
export function MyBadgeDetailItem({
  title,
  image,
  acquiredUserCount,
  ...place
}: MyBadgeDetailItemProps) {
  const { t } = useTranslation();
  return (
    <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
      <Picture source={image} contentFit="contain" accessibilityLabel="" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.category}>{categoryLine(place)}</Text>
      <Text style={styles.count}>
        {t('MY_BADGE_DETAIL_ACQUIRED_USER_COUNT', {
          n: formatNumbersOnlyWithComma(acquiredUserCount),
        })}
      </Text>
    </ScrollView>
  );
}

/**
 * With flexGrow 1 a short badge fills the scroll view and is centred in it, while a tall one grows
 * past it and scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    paddingHorizontal: 24,
  },
  picture: { width: 200, height: 200, marginBottom: 32 },
  title: {
    ...tavioTypography.LargetitleSB24,
    maxWidth: 432,
    marginBottom: 8,
    textAlign: 'center',
  },
  category: { ...tavioTypography.BodyM16, color: tavioColors.Mono400, textAlign: 'center' },
  count: { ...tavioTypography.BodyM14, color: tavioColors.Violet300, textAlign: 'center' },
});
