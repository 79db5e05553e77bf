/*
 * Puts the news page together with the spin alert and the upgrade dialog. The hooks for both live
 * here, above the Section, and their refetch functions go down to MainTabContent, so one pull
 * renews them along with the news. The alert's visibility is used twice: it draws the alert and
 * widens the space at the end of the page. The dialog stands outside the Section and doesn't
 * depend on the news being there.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useRef } from 'react';
import { View } from 'react-native';
import { requestNotificationPermission } from '@/core/push';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { MainTabContent } from './MainTabContent';
import { MainTabSkeleton } from './MainTabSkeleton';
import { UpgradeDialog } from './prompts/UpgradeDialog';
import { useNewsTabBottomSheetAndDialog } from './prompts/useNewsTabBottomSheetAndDialog';
import { SpinAlert } from './spin/SpinAlert';
import { useSpinAlert } from './spin/useSpinAlert';
import { useMainTabFocus } from './useMainTabFocus';

/** The first page of Home: the selected artist's news, and what the fan can do today. */
export default function MainTabScreen(props: BottomTabScreenProps<HomeTabParamList, 'Main'>) {
  useMainTabFocus();
  const spin = useSpinAlert();
  const prompts = useNewsTabBottomSheetAndDialog(props);
  // A ref, because changing it needs no new render.
  const hasAsked = useRef(false);

  // Layout can be reported again, for instance when the size changes; the flag lets only the first
  // report ask. The first one comes once the real content is laid out, not the skeleton.
  const askForNotifications = () => {
    if (!hasAsked.current) void requestNotificationPermission();
    hasAsked.current = true;
  };

  return (
    <View style={SCREEN_STYLE.container}>
      <Section
        waiting={<MainTabSkeleton />}
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
      >
        <MainTabContent
          refetchFunctions={[
            spin.refetchIsSpinMainBannerDoNotShow,
            spin.refetchIsSpinEnabled,
            prompts.refetchMeData,
            prompts.refetchAttendance,
          ]}
          onLayout={askForNotifications}
          isEndCovered={spin.isSpinAlertVisible}
        />
        {spin.isSpinAlertVisible && (
          <SpinAlert
            type={spin.spinProgressState}
            onAlertClick={spin.onSpinAlertClick}
            onClose={spin.onClickSpinAlertClose}
          />
        )}
      </Section>
      {prompts.isUpgradeDialogVisible && (
        <UpgradeDialog
          isChecked={prompts.isUpgradeAgreeChecked}
          onCheckedChange={prompts.setIsUpgradeAgreeChecked}
          onPress={prompts.onPressUpgradeAgreeDialogCTA}
        />
      )}
    </View>
  );
}
