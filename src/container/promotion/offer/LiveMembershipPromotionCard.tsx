/*
 * Draws the offer's card: a diagonal gradient with a picture, the discount in large figures, and
 * the regular price struck through above the price to pay. Both prices arrive as finished text and
 * are shown as they are, while the 50 is written in the markup and doesn't follow from them. The
 * seal is a sibling of the gradient, not a child, because the gradient clips its content and the
 * seal sticks out over the corner.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import {
  IMAGE_LIVE_MEMBERSHIP_PROMOTION_CARD,
  IMAGE_LIVE_MEMBERSHIP_PROMOTION_SALE,
} from '@/design-system/assets/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LiveMembershipPromotionCardProps {
  /**
   * Already formatted. The screen passes an empty string when it has no plan, which leaves the
   * line blank.
   */
  originalPrice: string;
  discountedPrice: string;
}

/** The first month, and what it costs. */
export function LiveMembershipPromotionCard({
  originalPrice,
  discountedPrice,
}: LiveMembershipPromotionCardProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.frame}>
      <LinearGradient
        colors={[tavioColors.Violet500, tavioColors.Violet800]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.card}
      >
        <Image source={IMAGE_LIVE_MEMBERSHIP_PROMOTION_CARD} alt="" style={styles.picture} />
        <View style={styles.content}>
          <Text style={styles.title}>
            {t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_CARD_TITLE')}
          </Text>
          <View style={styles.offer}>
            <Text style={styles.discount}>
              50<Text style={styles.percent}>%</Text>
            </Text>
            <View style={styles.prices}>
              <Text style={styles.originalPrice}>{originalPrice}</Text>
              <Text style={styles.price}>{discountedPrice}</Text>
            </View>
          </View>
        </View>
      </LinearGradient>
      <Image source={IMAGE_LIVE_MEMBERSHIP_PROMOTION_SALE} alt="" style={styles.seal} />
    </View>
  );
}

/**
 * The picture's width is 180 / 311 of the card's, about 57.9%, and its ratio of 1 gives it the
 * same height. In a card 328 wide, the height is about 190 and so is the picture's side. Changing
 * the frame's ratio means changing that percentage as well.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 311 / 180 },
  card: { flex: 1, overflow: 'hidden', borderRadius: 20 },
  content: { flex: 1, justifyContent: 'space-between', padding: 20 },
  /** A square as high as the card. */
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: `${(100 * 180) / 311}%`,
    height: 'auto',
    aspectRatio: 1,
  },
  title: tavioTypography.SubtitleSB16,
  offer: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  discount: { ...tavioTypography.NumB60, color: tavioColors.PointLime },
  percent: { ...tavioTypography.DisplayEB24, color: tavioColors.PointLime },
  prices: { alignItems: 'flex-end' },
  originalPrice: {
    ...tavioTypography.BodyR14,
    color: tavioColors.Violet200,
    textDecorationLine: 'line-through',
  },
  price: tavioTypography.LargetitleB24,
  seal: { position: 'absolute', top: -20, right: -8, width: 60, height: 60 },
});
