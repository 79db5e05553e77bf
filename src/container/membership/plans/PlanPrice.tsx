/*
 * Lays out a plan's title, description and monthly price, preceded by the regular price and the
 * discount where there is one. The cards of the plans on offer and of the current plan share it,
 * so a change here shows in both. Nothing is calculated: the prices and the percentage are shown
 * as the plan carries them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MappedSku } from '@/domain/memberships';

/** What a plan is and costs, beside what its channels would cost one by one. */
export function PlanPrice({ plan }: { plan: MappedSku }) {
  const { t } = useTranslation();
  const { title, description, displayPrice, discountPercentage, regularPrice } = plan;
  // The percentage is text, so it is compared with '0' and not with the number. A plan with '20'
  // shows the struck-through regular price, the divider, 20% and then the price; one with '0'
  // shows the price alone, in a dimmer colour.
  const isReduced = discountPercentage !== '0';
  // An empty displayPrice drops the whole row, so a discount never stands there without the price
  // it led to.
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{title}</Text>
      {description ? <Text style={styles.description}>{description}</Text> : null}
      {displayPrice ? (
        <View style={styles.row}>
          {isReduced && (
            <>
              <Text style={styles.regularPrice}>{regularPrice}</Text>
              <View style={styles.divider} />
              <Text style={styles.discount}>{discountPercentage}%</Text>
            </>
          )}
          <Text style={[styles.price, isReduced && styles.reducedPrice]}>
            {t('MEMBERSHIP_ITEM_PRICE_PER_MONTH', { price: displayPrice })}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, gap: 2 },
  title: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono100 },
  description: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, marginTop: 4 },
  regularPrice: {
    ...tavioTypography.BodyR14,
    color: tavioColors.Mono500,
    textDecorationLine: 'line-through',
  },
  divider: { width: 1, height: 10, backgroundColor: tavioColors.Mono600 },
  discount: { ...tavioTypography.SubtitleSB14, color: tavioColors.Violet300 },
  price: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  reducedPrice: { color: tavioColors.Mono100 },
});
