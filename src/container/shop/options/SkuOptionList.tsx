import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioTypography } from '@/design-system/tokens';
import type { ShopProduct, ShopProductSku } from '@/domain/shop';
import { currencyDisplayOf } from './prices';
import { SkuOptionItem } from './SkuOptionItem';

interface SkuOptionListProps {
  data: ShopProduct;
  selectedSku?: ShopProductSku;
  onPress: (option: ShopProductSku) => void;
}

/** The sizes in which a pack is sold, of which one is chosen. */
export function SkuOptionList({ data: { skus }, selectedSku, onPress }: SkuOptionListProps) {
  const { t } = useTranslation();
  const currency = currencyDisplayOf(skus[0]?.iap.localizedPrice);
  if (skus.length === 0) return null;
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {t('SHOP_DETAIL_OPTION_TITLE')}
      </Text>
      <View role="radiogroup" aria-label={t('SHOP_DETAIL_OPTION_TITLE')}>
        {skus.map((option) => (
          <SkuOptionItem
            key={option.id}
            option={option}
            currency={currency}
            isSelected={option.id === selectedSku?.id}
            onPress={() => onPress(option)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...tavioTypography.SubtitleSB16, paddingHorizontal: 16, paddingBottom: 8 },
});
