import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckCircle } from '@/design-system/components/controls';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ShopProductSku } from '@/domain/shop';
import { discountOf, formatPrice, type CurrencyDisplay } from './prices';

interface SkuOptionItemProps {
  option: ShopProductSku;
  currency: CurrencyDisplay;
  isSelected: boolean;
  onPress: () => void;
}

/** So many cards, and what they cost. */
export function SkuOptionItem({
  option: { unitQuantity, iap },
  currency,
  isSelected,
  onPress,
}: SkuOptionItemProps) {
  const { t, i18n } = useTranslation();
  const discount = discountOf(iap);

  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <View style={styles.quantity}>
        <CheckCircle isChecked={isSelected} width={24} height={24} />
        <Text style={tavioTypography.SubtitleSB16}>
          {unitQuantity}
          {t('COUNTING_UNIT')}
        </Text>
      </View>
      <View style={styles.prices}>
        {discount > 0 && <Text style={styles.discount}>{t('COUNTING_OFF3', { n: discount })}</Text>}
        <Text style={tavioTypography.SubtitleSB16}>{iap.localizedPrice}</Text>
        {discount > 0 && (
          <Text style={styles.struck}>
            {formatPrice(iap.originalPrice, currency, i18n.resolvedLanguage ?? 'en')}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  selected: { backgroundColor: tavioColors.Mono750 },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  prices: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
  },
  discount: { ...tavioTypography.SubtitleSB14, color: tavioColors.PointPink },
  struck: {
    ...tavioTypography.CaptionR12,
    color: tavioColors.Mono500,
    textDecorationLine: 'line-through',
  },
});
