/*
 * Puts a product's title, subtitle and labels below one another. The first label gets a text style
 * of its own, so that it stands out from the others, which share the line with it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ShopProduct } from '@/domain/shop';
import { ProductLabels } from '../ProductLabels';

export const ProductHeading = ({ product }: { product: ShopProduct }) => (
  <View style={styles.heading}>
    <Text role="heading" style={tavioTypography.TitleSB20}>
      {product.thumbnailTitle}
    </Text>
    <Text style={styles.subTitle}>{product.thumbnailSubTitle}</Text>
    <ProductLabels
      labels={product.labels}
      style={tavioTypography.CaptionR12}
      firstStyle={tavioTypography.SubtitleSB14}
    />
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: 4, paddingHorizontal: 16 },
  subTitle: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
