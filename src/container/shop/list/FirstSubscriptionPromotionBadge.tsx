import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** On products whose buyers are offered a membership. */
export function FirstSubscriptionPromotionBadge() {
  const { t } = useTranslation();
  return (
    <View style={styles.badge}>
      <Text style={styles.text}>{t('SHOP_FIRST_SUBSCRIPTION_PROMOTION_BADGE')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginTop: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: tavioColors.Violet900,
  },
  text: { ...tavioTypography.CaptionM10, color: tavioColors.PointLime },
});
