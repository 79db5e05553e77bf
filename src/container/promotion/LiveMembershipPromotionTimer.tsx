/*
 * Shows a line of text with the time left until endTime, as useCountdown formats it. It neither
 * hides itself nor reports when the time is up, so whether the bar appears at all is up to whoever
 * renders it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useCountdown } from '@/utils/useCountdown';

interface LiveMembershipPromotionTimerProps {
  endTime?: Date;
  /**
   * Comes after the bar's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A bar that says how long the offer still runs. */
export function LiveMembershipPromotionTimer({
  endTime,
  containerStyle,
}: LiveMembershipPromotionTimerProps) {
  const { t } = useTranslation();
  const { formattedTime } = useCountdown({ endTime });
  // The explicit space is needed because JSX drops the line break between the text and the time.
  // The time is nested in the same Text, so both wrap and are read out as one.
  return (
    <View style={[styles.bar, containerStyle]}>
      <Text role="timer" style={styles.text}>
        {t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_END_DATE')}{' '}
        <Text style={styles.time}>{formattedTime}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', padding: 8, backgroundColor: tavioColors.Violet900 },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono100, textAlign: 'center' },
  /** Doesn't shake while it counts. */
  time: { color: tavioColors.Violet300, fontVariant: ['tabular-nums'] },
});
