/*
 * Shows the countdown above the subscribe button and turns the button off when the time is up or
 * there is no plan to sell. The timer draws the time; the hook here is asked only whether it has
 * run out.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { useCountdown } from '@/utils/useCountdown';
import { LiveMembershipPromotionTimer } from '../LiveMembershipPromotionTimer';

interface OfferFooterProps {
  endTime?: Date;
  /**
   * False while no plan was found, since a press would have nothing to buy.
   */
  isOnSale: boolean;
  onPress: () => void;
}

/** The time that is left, and the button that turns off with it. */
export function OfferFooter({ endTime, isOnSale, onPress }: OfferFooterProps) {
  const { t } = useTranslation();
  const { isComplete: isOver } = useCountdown({ endTime });
  return (
    <>
      <LiveMembershipPromotionTimer endTime={endTime} />
      <View style={styles.button}>
        <SolidButton
          text={t('MEMBERSHIP_SUBSCRIPTION_CTA')}
          disabled={!isOnSale || isOver}
          onPress={onPress}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
