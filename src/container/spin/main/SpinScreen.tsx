import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SeasonTag } from '@/container/reveal';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { PointWebShopFloatingButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { PullToRefresh } from '@/design-system/components/refresh';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { BottomSheet } from '@/design-system/overlays/sheet';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { FirstLoading } from './FirstLoading';
import {
  parseSpinRateListToStringList,
  SpinBottomsheetContent,
  SpinBottomsheetContentType,
} from './rules/SpinBottomsheetContent';
import { SpinInfo } from './rules/SpinInfo';
import { SpinButton } from './SpinButton';
import { SpinRollingBanner } from './SpinRollingBanner';
import { SpinVosselSelector } from './stage/SpinVosselSelector';
import { SpinTicketBox } from './ticket/SpinTicketBox';
import { useSpinViewModel, type SpinViewModel } from './useSpinViewModel';

/** Here the fan gives a card away for another one. */
function SpinScreen(props: MainScreenProps<'SpinScreen'>) {
  const { t } = useTranslation();
  const page = useSpinViewModel(props);
  if (page.isFirstLoading) return <FirstLoading />;

  const { selectedSpinVossel, selectedSpinVosselSeason: season, spinStatus } = page;
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={page.onBackClick} />
      <ScrollView
        refreshControl={<PullToRefresh refreshing={page.isRefreshing} onRefresh={page.onRefresh} />}
      >
        <VerticalSpacer size={16} />
        <SpinTicketBox
          enabledTicketCount={spinStatus?.availableTicketsCount ?? 0}
          points={page.userPoints}
          isPointUIVisible={page.isPointUIVisible}
          nextTicketReceiveAt={spinStatus?.nextReceiveAt}
          onInfoIconPress={page.onInfoIconClick}
          containerStyle={styles.tickets}
        />
        <VerticalSpacer size={20} />
        <SpinVosselSelector
          vossel={selectedSpinVossel}
          isDisabled={page.isTooPoor}
          onSelectorButtonClick={page.onSelectVosselButtonClick}
          onResetButtonClick={page.onResetButtonClick}
        />
        <SeasonTag
          season={season?.title}
          colorCode={season?.primaryColor}
          containerStyle={styles.season}
        />
        <VerticalSpacer size={12} />
        <Text role="heading" style={styles.title}>
          {t(page.title, { season: season?.title ?? '' })}
        </Text>
        <VerticalSpacer size={52} />
        <View style={styles.divider} />
        <SpinInfo onTextButtonClick={page.onRateTextButtonClick} />
        {page.isWebShopOffered && <VerticalSpacer size={40} />}
      </ScrollView>
      <SpinRollingBanner vosselClassCount={page.spinStatistic} />
      <SpinButton
        payment={page.payment}
        spinPointCost={page.spinPointCost}
        disabled={page.isSpinDisabled}
        onPress={page.onCTAClick}
      />
      {page.isWebShopOffered && (
        <PointWebShopFloatingButton path="spin" containerStyle={styles.webShop} />
      )}
      <SpinOverlays page={page} />
    </SafeAreaView>
  );
}

function SpinOverlays({ page }: { page: SpinViewModel }) {
  const { t } = useTranslation();
  const isAboutTickets = page.bottomSheetContent === SpinBottomsheetContentType.SPIN_TICKET;
  return (
    <>
      <BottomSheet
        isVisible={page.isBottomSheetVisible}
        close={page.closeBottomSheet}
        title={isAboutTickets ? 'Spin Ticket' : t('SPIN_RATE_TITLE')}
        ctaText={t('CONFIRM')}
        onCTAClick={page.closeBottomSheet}
      >
        <SpinBottomsheetContent
          type={page.bottomSheetContent}
          spinRate={parseSpinRateListToStringList(page.spinRate)}
        />
      </BottomSheet>
      {page.isVosselSendDialogVisible && (
        <Dialog
          title={t('SPIN_SEND_DIALOGUE_TITLE')}
          description={t('SPIN_SEND_DIALOGUE_DESC')}
          buttonVariant="double"
          onLeftButtonPress={page.onVosselSendDialogCancelClick}
          onRightButtonPress={page.onVosselSendDialogConfirmClick}
        >
          <DialogCheckButton
            text={t('SPIN_SEND_DIALOGUE_CHECK')}
            isChecked={page.isVosselSendDialogDoNotShowChecked}
            onCheckClick={page.onVosselSendDialogDoNotShowClick}
          />
        </Dialog>
      )}
      {page.isLoading && <TavioLoading />}
    </>
  );
}

const styles = StyleSheet.create({
  // The bubble of its points hangs over the stage.
  tickets: { zIndex: 1, marginHorizontal: 16 },
  season: { alignSelf: 'center' },
  title: { ...tavioTypography.BodyM16, paddingHorizontal: 40, textAlign: 'center' },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: tavioColors.Mono750 },
  webShop: { bottom: 170 },
});

export default withSuspenseFallback(SpinScreen, FirstLoading);
