/*
 * Fills the sheet that explains a badge type with a description, a subtitle and a list of points.
 * It holds no wording itself: each text is looked up under a translation key built from the type
 * and a name.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { DotItems } from '@/design-system/components/lists';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { BadgeType } from '@/domain/badges';

interface BadgeTypeInfoProps {
  badgeType: BadgeType;
  /**
   * Endings of translation keys, one for each point, in the order shown.
   */
  badgeTypeInfoKeyArray: readonly string[];
}

/** How badges of one type are earned. */
export function BadgeTypeInfoBottomSheetContent({
  badgeType,
  badgeTypeInfoKeyArray,
}: BadgeTypeInfoProps) {
  const { t } = useTranslation();
  // For the type "Ranking" and the name "INFO_GRID" the key is
  // MY_BADGE_BOTTOM_SHEET_RANKING_INFO_GRID. A new type or point therefore needs translations
  // under matching keys.
  const text = (name: string) => t(`MY_BADGE_BOTTOM_SHEET_${badgeType.toUpperCase()}_${name}`);
  return (
    <View style={styles.content}>
      <Text style={styles.description}>{text('TITLE_DESC')}</Text>
      <View style={styles.list}>
        <Text style={styles.subtitle}>{text('SUBTITLE')}</Text>
        <DotItems items={badgeTypeInfoKeyArray.map((key) => text(`INFO_${key}`))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingBottom: 8 },
  description: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  list: { gap: 8 },
  subtitle: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono200 },
});
