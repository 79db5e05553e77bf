/*
 * Shows one line of text that changes with the fan's subscription, and opens the plans when
 * pressed. The text is the first purchase offer, the title of the active plan, or an invitation
 * that names the artist. The offer goes before the other two. The same flag picks the text and the
 * analytics properties, so a click is logged as a discount only when the discount was on the
 * button.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  useArtistSubscriptionHistoryStatus,
  useGetSubscription,
  useGetSubscriptionFirstPurchasePromotionStatus,
} from '@/data/memberships';
import { TextButton } from '@/design-system/components/buttons';
import { RichText } from '@/design-system/components/richText';
import { ChevronRightIcon } from '@/design-system/icons';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { isMember } from '@/domain/memberships';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistStore } from '@/stores';

/** How the fan stands with the artist's membership. It leads to the plans. */
export function LiveMembershipButton() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  const { data: subscription } = useGetSubscription();
  const { isSubscribed, promotionEndDate, purchasedCollectionMember } =
    useGetSubscriptionFirstPurchasePromotionStatus();
  // The history matters only to the offer, which a subscription already rules out, so a subscriber
  // has it disabled.
  const { isEmptySubscriptionHistory } = useArtistSubscriptionHistoryStatus({
    disabled: isSubscribed,
  });
  // All three have to hold. A fan without a subscription who once had one sees the ordinary
  // invitation, even while a promotion has an end date.
  const isOffered = !isSubscribed && Boolean(promotionEndDate) && isEmptySubscriptionHistory;

  const openPlans = () => {
    const properties = isOffered ? { kind: 'first_discount' } : {};
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_MEMBERSHIP_SUBSCRIPTION, properties);
    navigation.navigate('LiveMembershipScreen', { from: 'live_main_tab' });
  };

  // Built on each render, whether it is shown or not, so it has to cope with a promotion that
  // names no member.
  const offer = (
    <RichText
      i18nKey="LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DIALOG_TITLE"
      values={{ member: purchasedCollectionMember?.name ?? '' }}
    />
  );
  // The plan's title is read only once isMember has passed.
  const state = isMember(subscription)
    ? t('LIVE_MEMBERSHIP_ACTIVE_PLAN_BUTTON_TEXT', { title: subscription.title })
    : t('LIVE_MEMBERSHIP_SUBSCRIPTION_BUTTON_TEXT', { Artist: artist?.title });

  return (
    <View style={styles.strip}>
      <TextButton
        size="M14"
        color="Assistive"
        text={isOffered ? offer : state}
        RightIcon={ChevronRightIcon}
        onPress={openPlans}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    alignItems: 'flex-start',
    maxHeight: size.LIVE_MEMBERSHIP_BUTTON_HEIGHT,
    // With the button's own, as wide as the page's margins.
    paddingHorizontal: 10,
    paddingVertical: 10,
    backgroundColor: tavioColors.Mono900,
  },
});
