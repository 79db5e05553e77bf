import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ShopProduct } from '@/domain/shop';
import { ProductLabels } from '../ProductLabels';
import { formatAmount } from '../options';
import { FirstSubscriptionPromotionBadge } from './FirstSubscriptionPromotionBadge';

interface GridItemProps {
  data: ShopProduct;
  gridItemSize: number;
  /** Whoever buys it is offered a membership. */
  isPromoted: boolean;
  onPress: (product: ShopProduct) => void;
}

/** A product of the shop, priced by its smallest option. */
export function GridItem({ data, gridItemSize, isPromoted, onPress }: GridItemProps) {
  const { i18n } = useTranslation();
  const price = data.skus[0]?.iap;
  return (
    <Pressable role="button" onPress={() => onPress(data)}>
      <View style={[styles.tile, { width: gridItemSize, height: gridItemSize }]}>
        <Picture
          source={data.bannerImageUrl}
          accessibilityLabel=""
          transition={150}
          style={styles.picture}
        />
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {data.thumbnailTitle}
      </Text>
      <Text numberOfLines={1} style={styles.subTitle}>
        {data.thumbnailSubTitle}
      </Text>
      {price && (
        <Text numberOfLines={1} style={styles.subTitle}>
          {price.currency} {formatAmount(Number(price.price), i18n.resolvedLanguage ?? 'en')}
        </Text>
      )}
      <ProductLabels labels={data.labels} style={styles.labels} />
      {isPromoted && <FirstSubscriptionPromotionBadge />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono700,
    backgroundColor: tavioColors.Mono800,
  },
  picture: { flex: 1 },
  title: tavioTypography.SubtitleSB14,
  subTitle: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  labels: tavioTypography.CaptionR12,
});
