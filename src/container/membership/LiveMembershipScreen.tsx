import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { SolidButton } from '@/design-system/components/buttons';
import { FadeHeaderScrollView } from '@/design-system/components/fadeHeader';
import { Section, withSuspenseFallback } from '@/design-system/components/failure';
import { LinearLoading } from '@/design-system/components/loading';
import { TavioLoading } from '@/design-system/overlays/loading';
import { BottomSheet } from '@/design-system/overlays/sheet';
import { SCREEN_STYLE, size } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { FirstPurchaseOffer } from './FirstPurchaseOffer';
import { MembershipBackgroundGradient } from './header/MembershipBackgroundGradient';
import { MembershipHeader } from './header/MembershipHeader';
import { MembershipInfo } from './notices/MembershipInfo';
import { MembershipItem } from './plans/MembershipItem';
import { MySubscriptionItem } from './plans/MySubscriptionItem';
import { UpgradePurchaseBottomSheetContent } from './UpgradePurchaseBottomSheetContent';
import { useLiveMembershipViewModel } from './useLiveMembershipViewModel';

/** Where a fan becomes a member of the selected artist, or takes a larger plan. */
function LiveMembershipScreen({ route }: MainScreenProps<'LiveMembershipScreen'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const model = useLiveMembershipViewModel(route.params);
  const { myMappedSku, mySubscription, mappedSkus, selected } = model;

  if (!model.isReady) return <LinearLoading />;
  return (
    <SafeAreaView edges={['bottom']} style={SCREEN_STYLE.container}>
      <FadeHeaderScrollView contentContainerStyle={styles.page}>
        <MembershipBackgroundGradient />
        <View style={[styles.content, { paddingTop: top + size.TAVIO_TOP_APP_BAR_HEIGHT }]}>
          <MembershipHeader />
          {myMappedSku && mySubscription && (
            <MySubscriptionItem plan={myMappedSku} subscription={mySubscription} />
          )}
          {mappedSkus.length > 0 && (
            <View style={styles.plans}>
              {myMappedSku && (
                <Text role="heading" style={styles.label}>
                  {t('UPGRADE')}
                </Text>
              )}
              {mappedSkus.map((plan) => (
                <MembershipItem
                  key={plan.id}
                  plan={plan}
                  isSelected={plan === selected}
                  onPress={() => model.onPlanPress(plan)}
                />
              ))}
            </View>
          )}
        </View>
        <View style={styles.divider} />
        <View style={styles.notices}>
          <MembershipInfo />
        </View>
      </FadeHeaderScrollView>

      <Section>
        <FirstPurchaseOffer />
      </Section>
      <View style={styles.footer}>
        <SolidButton
          text={t(myMappedSku ? 'CHANGE' : 'MEMBERSHIP_SUBSCRIPTION_CTA')}
          disabled={!selected}
          onPress={model.onCTAPress}
        />
      </View>

      <BottomSheet
        isVisible={model.isUpgradeSheetVisible}
        close={model.closeUpgradeSheet}
        ctaText={t('CONFIRM')}
        onCTAClick={model.onUpgradeConfirm}
        secondaryButtonText={t('CANCEL')}
        secondaryButtonClick={model.closeUpgradeSheet}
      >
        {myMappedSku && selected && (
          <UpgradePurchaseBottomSheetContent
            oldTitle={myMappedSku.title}
            newTitle={selected.title}
            newQuantity={selected.quantity}
          />
        )}
      </BottomSheet>
      {model.purchaseInProgress && <TavioLoading />}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(LiveMembershipScreen);

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', paddingBottom: 32 },
  content: { gap: 32, paddingHorizontal: 16 },
  plans: { gap: 8 },
  label: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  divider: { height: 8, marginVertical: 32, backgroundColor: tavioColors.Mono800 },
  notices: { paddingHorizontal: 16 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
