/*
 * Shows the plan that the user has in a card and, if the subscription has an expiry time, a line
 * with that date below the price. The status decides what the date means: a paused subscription
 * ends then, any other one renews. The card passes on just this flag and the raw time, and
 * Schedule picks the colour and the wording.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CalendarIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MappedSku, MySubscription } from '@/domain/memberships';
import { getAcceptLanguage } from '@/utils/acceptLanguage';
import { PlanPrice } from './PlanPrice';

interface MySubscriptionItemProps {
  plan: MappedSku;
  subscription: MySubscription;
}

/** The plan that the user has, and until when. */
export function MySubscriptionItem({ plan, subscription }: MySubscriptionItemProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.label}>
        {t('MEMBERSHIP_CURRENT_PLAN_TITLE')}
      </Text>
      <View style={styles.card}>
        <PlanPrice plan={plan} />
        {subscription.expiryTime ? (
          <Schedule isEnding={subscription.status === 'PAUSED'} time={subscription.expiryTime} />
        ) : null}
      </View>
    </View>
  );
}

function Schedule({ isEnding, time }: { isEnding: boolean; time: string }) {
  const { t, i18n } = useTranslation();
  const color = isEnding ? tavioColors.Red300 : tavioColors.Mono500;
  // No time zone is given, so the day is that of the device: 2025-01-31T23:30:00Z reads as January
  // 31 in London and February 1 in Seoul. English is used when i18n has resolved no language.
  const date = new Date(time).toLocaleDateString(getAcceptLanguage(i18n.resolvedLanguage ?? 'en'), {
    year: 'numeric',
    month: 'long',
    day: 'numeric',
  });
  // The same flag picks the colour above, so red goes with the expiry text and grey with the
  // renewal text.
  const text = isEnding
    ? 'MEMBERSHIP_EXPIRE_SCHEDULE_INFO_TEXT'
    : 'MEMBERSHIP_RENEWAL_SCHEDULE_INFO_TEXT';
  return (
    <View style={styles.schedule}>
      <CalendarIcon width={16} height={16} color={color} />
      <Text style={[styles.scheduleText, { color }]}>{t(text, { date })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  label: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: tavioColors.Mono700,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  schedule: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  scheduleText: { ...tavioTypography.CaptionR12, flexShrink: 1 },
});
