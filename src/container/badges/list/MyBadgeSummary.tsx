/*
 * Heads the badge list with its title, the number of badges and a note on updates. The number is
 * that of all badges, not of those the filters let through, so it does not follow the selection.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** How many badges the fan has. */
export function MyBadgeSummary({ badgeCount }: { badgeCount: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Text role="heading" style={tavioTypography.TitleSB20}>
        {t('MY_BADGE_TITLE')}
      </Text>
      <Text style={styles.count}>{t('MY_BADGE_TOTAL_COUNT', { n: badgeCount })}</Text>
      <Text style={styles.note}>{t('MY_BADGE_UPDATE_DESC')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, paddingVertical: 20 },
  count: { ...tavioTypography.LargetitleSB24, color: tavioColors.Violet300 },
  note: { ...tavioTypography.BodyR14, color: tavioColors.Mono500 },
});
