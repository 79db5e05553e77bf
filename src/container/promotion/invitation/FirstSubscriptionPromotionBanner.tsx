/*
 * Draws a pressable row with a picture, a caption over a title, and an info icon at the end. It
 * holds no state and doesn't decide whether it is shown; a press goes to the caller, who picks
 * what to open.
 */
import { useTranslation } from 'react-i18next';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { IMAGE_CHANNEL_CONNECT } from '@/design-system/assets/images';
import { RichText } from '@/design-system/components/richText';
import { InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface FirstSubscriptionPromotionBannerProps {
  /**
   * Applied after the banner's own style, so a caller can override any part of it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Called without the press event, so a handler with optional parameters doesn't receive one by
   * mistake.
   */
  onPress: () => void;
}

/** Under a product whose buyers are offered a membership. */
export function FirstSubscriptionPromotionBanner({
  containerStyle,
  onPress,
}: FirstSubscriptionPromotionBannerProps) {
  const { t } = useTranslation();
  return (
    <Pressable role="button" onPress={() => onPress()} style={[styles.banner, containerStyle]}>
      <Image source={IMAGE_CHANNEL_CONNECT} alt="" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.caption}>
          {t('SHOP_DETAIL_FIRST_SUBSCRIPTION_PROMOTION_BANNER_CAPTION')}
        </Text>
        <RichText
          i18nKey="SHOP_DETAIL_FIRST_SUBSCRIPTION_PROMOTION_BANNER_TITLE"
          tags={{ strong: <Text style={styles.strong} /> }}
          style={styles.title}
        />
      </View>
      <InfoIcon width={20} height={20} color={tavioColors.Mono400} />
    </Pressable>
  );
}

/**
 * The texts take the width that is left, so a long title wraps instead of pushing the icon out. In
 * a banner 328 wide that is 328 - 32 of padding - 24 of gaps - 56 for picture and icon = 216.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: tavioColors.Violet900,
  },
  picture: { width: 36, height: 36 },
  texts: { flex: 1 },
  caption: { ...tavioTypography.CaptionR12, color: tavioColors.Mono300 },
  title: { ...tavioTypography.SubtitleSB14, color: tavioColors.Mono0 },
  strong: { color: tavioColors.PointLime },
});
