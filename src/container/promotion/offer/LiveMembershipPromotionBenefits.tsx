/*
 * Frames the membership's benefits as a card with a heading of its own. The list comes from the
 * membership container, so a change there shows on this page too.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { MembershipBenefits } from '@/container/membership';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

export function LiveMembershipPromotionBenefits() {
  const { t } = useTranslation();
  return (
    <View style={styles.benefits}>
      <Text role="heading" style={styles.title}>
        {t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_SUB_TITLE')}
      </Text>
      <View style={styles.divider} />
      <MembershipBenefits />
    </View>
  );
}

/**
 * The gap also spaces the divider, which therefore has no margins.
 */
const styles = StyleSheet.create({
  benefits: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: tavioColors.Mono800 },
  title: tavioTypography.SubtitleSB16,
  divider: { height: 1, backgroundColor: tavioColors.Mono700 },
});
