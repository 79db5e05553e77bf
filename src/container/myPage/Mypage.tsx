/*
 * Lays out the account menu in one scroll view: the profile, then groups of rows, the points, the
 * app's version and the licences. The component keeps no state itself. Most presses go straight to
 * handlers of useMyPageViewModel, while signing out and tapping the version have hooks of their
 * own. The view model also holds a URL and a visibility flag, and from these two the page draws
 * PageOverlay above the menu.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { Section } from '@/design-system/components/failure';
import { PullToRefresh } from '@/design-system/components/refresh';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { device } from '@/platform/device';
import { MyProfile } from './board/MyProfile';
import { MenuSection } from './menu/MenuSection';
import { MyPageRowButton } from './menu/MyPageRowButton';
import { PointMenu } from './menu/PointMenu';
import { PageOverlay } from './PageOverlay';
import { useMyPageViewModel } from './useMyPageViewModel';
import { useSignOutButton } from './useSignOutButton';
import { useVersionTaps } from './useVersionTaps';

/** Where a fan finds whatever concerns their account. */
export default function Mypage({ navigation }: MainScreenProps<'MyPage'>) {
  const { t } = useTranslation();
  // The one hook here that is given the navigation, so a row that leads to another screen needs
  // its handler from this object. It also carries what the page reads back: isRefreshing for the
  // pull, and modalVisible and webViewUrl for the overlay.
  const page = useMyPageViewModel(navigation);
  const onPressSignOutButton = useSignOutButton();
  // Becomes the onPress of the version text. That text has no button role and suppresses the
  // highlight, so a tap gives no visible sign by itself.
  const onPressVersion = useVersionTaps();

  // The overlay is a sibling of the SafeAreaView and comes after it, so it is drawn over the menu
  // and is not pushed down by the top inset. It is mounted only while modalVisible is true, which
  // means that each opening loads its page anew. The handlers marked with void return promises
  // that nobody here waits for; the end of a refresh shows through isRefreshing instead.
  return (
    <View style={styles.page}>
      <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={page.onPressBack} />
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          refreshControl={
            <PullToRefresh
              refreshing={page.isRefreshing}
              onRefresh={() => void page.onRefreshPoint()}
            />
          }
        >
          <MyProfile
            onPressCopyWallet={() => void page.onPressWalletButton()}
            onPressQRCode={page.onPressQRCodeButton}
          />
          <MenuSection title={t('MYPAGE_CATEGORY1')}>
            <MyPageRowButton
              title={t('MYPAGE_BTN_ACCOUNT')}
              onPress={page.onPressMyAccountButton}
            />
            <MyPageRowButton
              title={t('MYPAGE_BTN_FOLLOWING')}
              onPress={page.onPressArtistFollowButton}
            />
            <MyPageRowButton
              title={t('MY_PAGE_TWITTER_ACCOUNT_LINK')}
              onPress={page.onPressTwitterAccountLinkButton}
            />
          </MenuSection>
          <MenuSection title={t('MYPAGE_CATEGORY_NOTICE')}>
            <MyPageRowButton
              title={t('NOTICE_ANNOUNCEMENT_TITLE')}
              onPress={page.onPressNoticeButton}
            />
            <MyPageRowButton
              title={t('MYPAGE_BROADCAST_ATTENDANCE')}
              onPress={page.onPressBroadcastAttendanceButton}
            />
          </MenuSection>
          <Section>
            <PointMenu onPressPostVerification={page.onPressTwitterPostVerificationButton} />
          </Section>
          <MenuSection title={t('MYPAGE_CUSTOMER_SUPPORT_HEADER')}>
            <MyPageRowButton
              title={t('MYPAGE_CUSTOMER_SUPPORT_1')}
              onPress={page.onPressInquiryButton}
            />
          </MenuSection>
          <MenuSection title={t('MYPAGE_CATEGORY2')}>
            <MyPageRowButton title={t('MYPAGE_BTN_HELP')} onPress={page.onPressHelpButton} />
            <MyPageRowButton title={t('MYPAGE_BTN_PRIVATE')} onPress={page.onPressPrivacyButton} />
            <MyPageRowButton title={t('MYPAGE_BTN_USE')} onPress={page.onPressTermsOfUsageButton} />
            <MyPageRowButton
              title={t('SERVICE_OPERATION_POLICY')}
              onPress={page.onPressOperationPolicyButton}
            />
            <MyPageRowButton
              title={t('OPTIN_BTN_MARKETING')}
              onPress={page.onPressMarketingAgreementButton}
            />
            <MyPageRowButton title={t('MYPAGE_BTN_LOGOUT')} onPress={onPressSignOutButton} />
          </MenuSection>
          <View style={styles.divider} />
          <Text suppressHighlighting onPress={onPressVersion} style={styles.version}>
            {t('MYPAGE_APPVERSION', { appversion: device.appVersion })}
          </Text>
          <TextButton
            text={t('MYPAGE_LICENSES')}
            color="Assistive"
            size="H32"
            onPress={page.onPressLicensesButton}
            containerStyle={styles.licenses}
          />
        </ScrollView>
      </SafeAreaView>
      {page.modalVisible && (
        <PageOverlay url={page.webViewUrl} close={() => page.setModalVisible(false)} />
      )}
    </View>
  );
}

/**
 * Only the top edge is inset, so the 48 below the content lets the licences scroll clear of the
 * screen's lower end. With flex-start the version is just as wide as its words and padding, so a
 * tap on the empty space to its right does not count, while one on the 8 above or below the words
 * does.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tavioColors.Mono900 },
  content: { paddingBottom: 48 },
  divider: {
    height: 1,
    marginHorizontal: 20,
    marginVertical: 12,
    backgroundColor: tavioColors.Mono750,
  },
  version: {
    ...tavioTypography.BodyR14,
    alignSelf: 'flex-start',
    paddingHorizontal: 20,
    paddingVertical: 8,
    color: tavioColors.Mono500,
  },
  licenses: { alignSelf: 'flex-start', marginLeft: 14 },
});
