/*
 * Draws the button that starts a purchase and, on request, a hint bubble at it. The button is off
 * before the sale opens and while there is no quantity; what a press leads to is up to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { CoachMarks } from '@/design-system/components/coachMarks';
import { ShopBagIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { useNow } from '@/utils/useNow';

interface PurchaseFooterProps {
  /** Cards in the chosen option. Without one there is nothing to buy. */
  quantity?: number;
  /** When the sale opens. */
  activeAt: string;
  isShowCoachMarks: boolean;
  onPress: () => void;
}

export function PurchaseFooter({
  quantity,
  activeAt,
  isShowCoachMarks,
  onPress,
}: PurchaseFooterProps) {
  const { t } = useTranslation();
  // The comparison is strict, so the sale is open from activeAt itself on. A date that cannot be
  // parsed gives NaN, which makes this false, and time then does not hold the button back.
  const isTooEarly = useNow(1000) < Date.parse(activeAt);
  // A quantity of 0 counts as none: the button shows the text without a number and stays disabled.
  return (
    <View style={styles.footer}>
      <SolidButton
        text={quantity ? t('SHOP_DETAIL_CTA', { n: quantity }) : t('SHOP_AMOUNT_1_BTN2')}
        disabled={isTooEarly || !quantity}
        onPress={onPress}
      />
      {isShowCoachMarks && (
        <CoachMarks
          icon={<ShopBagIcon width={20} color={tavioColors.Violet700} />}
          text={t('SHOP_AMOUNT_1_BTN2')}
          bubblePosition="top"
          tailPosition="center"
          style={styles.coachMark}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
  coachMark: { top: 4, left: '50%' },
});
