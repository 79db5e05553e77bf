/*
 * Builds the promotion page from the view model's values: a scroll view with the backdrop and the
 * offer's sections, a footer that stays in place beneath it, and a loading overlay on top. The
 * view model decides whether there is something to show, which offer is drawn and what the button
 * does, so the sections receive plain values and callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { FadeHeaderScrollView } from '@/design-system/components/fadeHeader';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LinearLoading } from '@/design-system/components/loading';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE, size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { LiveMembershipPromotionBackgroundGradient } from './LiveMembershipPromotionBackgroundGradient';
import { LiveMembershipPromotionBenefits } from './LiveMembershipPromotionBenefits';
import { LiveMembershipPromotionCard } from './LiveMembershipPromotionCard';
import { LiveMembershipPromotionDisclaimer } from './LiveMembershipPromotionDisclaimer';
import { LiveMembershipPromotionHeader } from './LiveMembershipPromotionHeader';
import { LiveMembershipPromotionMemberCard } from './LiveMembershipPromotionMemberCard';
import { OfferFooter } from './OfferFooter';
import { useLiveMembershipPromotionViewModel } from './useLiveMembershipPromotionViewModel';

/** The first month of a membership at half price, for whoever has just bought their first pack. */
function LiveMembershipPromotionScreen(props: MainScreenProps<'LiveMembershipPromotionScreen'>) {
  // The safe area covers the bottom edge only, so that the backdrop can reach the top of the
  // screen. The content makes up for it by adding this inset and the app bar's height to its own
  // padding.
  const { top } = useSafeAreaInsets();
  // A plan may be missing even when isShown is true, if the store has no matching offer. The
  // prices and the product name are then blank and the button is off.
  const { isShown, endTime, member, plan, isBusy, onCTAPress } =
    useLiveMembershipPromotionViewModel(props);
  const memberName = member?.name ?? '';

  // Stands after the hooks, which must run in the same order on both paths. It covers the wait for
  // the store as well as the moment before the view model leaves a page that has no offer.
  if (!isShown) return <LinearLoading />;
  return (
    <SafeAreaView edges={['bottom']} style={SCREEN_STYLE.container}>
      <FadeHeaderScrollView contentContainerStyle={styles.page}>
        <LiveMembershipPromotionBackgroundGradient />
        <View style={[styles.content, { paddingTop: top + size.TAVIO_TOP_APP_BAR_HEIGHT }]}>
          <LiveMembershipPromotionHeader memberName={memberName} />
          <LiveMembershipPromotionCard
            originalPrice={plan?.regularPrice ?? ''}
            discountedPrice={plan?.displayPrice ?? ''}
          />
          <LiveMembershipPromotionMemberCard
            memberName={memberName}
            avatarUrl={member?.profileImageUrl}
            productName={plan?.title ?? ''}
          />
          <LiveMembershipPromotionBenefits />
          <View style={styles.divider} />
          <LiveMembershipPromotionDisclaimer memberName={memberName} />
        </View>
      </FadeHeaderScrollView>
      <OfferFooter endTime={endTime} isOnSale={plan !== undefined} onPress={onCTAPress} />
      {isBusy && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * The wrapper has to lie outside the component, because a component that suspends can't render its
 * own fallback.
 */
export default withSuspenseFallback(LiveMembershipPromotionScreen);

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', paddingBottom: 32 },
  content: { gap: 24, paddingHorizontal: 16 },
  divider: { height: 1, backgroundColor: tavioColors.Mono750 },
});
