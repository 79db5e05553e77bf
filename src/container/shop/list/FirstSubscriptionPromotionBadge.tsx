import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { IMAGE_CHANNEL_CONNECT } from '@/design-system/assets/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** On products whose buyers are offered a membership. */
export function FirstSubscriptionPromotionBadge() {
  const { t } = useTranslation();
  return (
    <View style={styles.badge}>
      <Image source={IMAGE_CHANNEL_CONNECT} alt="" style={styles.picture} />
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
  picture: { width: 12, height: 12 },
  text: { ...tavioTypography.CaptionM10, color: tavioColors.PointLime },
});
