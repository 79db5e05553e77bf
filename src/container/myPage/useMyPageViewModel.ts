/*
 * Gathers what the My page needs to act: the point refresh, the state of a web view modal and one
 * handler for each button. Most handlers log a click and then navigate, while the policy and
 * licence handlers pass an address to the shared modal. The refresh state from useRefreshPoint is
 * spread into the result, so the page deals with this one hook only.
 */
import i18next from 'i18next';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, ChannelManager, logEvent } from '@/core/analytics';
import { HostConfig } from '@/core/config';
import { AppLogger } from '@/core/logger';
import { useGetMe } from '@/data';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { clipboard } from '@/platform/clipboard';
import { links } from '@/platform/links';
import { ToastStatus, useToastStore } from '@/stores';
import { useRefreshPoint } from './useRefreshPoint';

/**
 * For example, policy('terms') gives the static asset host followed by /pages/terms.html.
 */
const policy = (name: string) => `${HostConfig.STATIC_ASSET_URL}/pages/${name}.html`;

/**
 * A function and not a constant, so the language is read at the moment of the press and a switch
 * made meanwhile counts. Only the exact value 'ko' adds the '-ko' ending; others get the plain
 * address.
 */
const marketingPolicy = () =>
  `${HostConfig.PUBLIC_SITE_URL}/tavio/marketing-agreement${i18next.language === 'ko' ? '-ko' : ''}`;

export function useMyPageViewModel(navigation: MainScreenProps<'MyPage'>['navigation']) {
  const { t } = useTranslation();
  const { meData } = useGetMe();
  const { showToast } = useToastStore();
  const refresh = useRefreshPoint();
  const [modalVisible, setModalVisible] = useState(false);
  const [webViewUrl, setWebViewUrl] = useState('');

  // The empty list ties this to mounting: coming back to a page that stayed mounted logs no second
  // view.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MYPAGE), []);

  // One modal serves all the documents, so the address is set together with the visibility.
  // Closing through setModalVisible keeps the last address until another document is opened.
  const onPressWebViewModal = (url: string) => {
    setWebViewUrl(url);
    setModalVisible(true);
  };

  return {
    ...refresh,
    modalVisible,
    setModalVisible,
    webViewUrl,
    onPressBack: navigation.goBack,
    onPressWalletButton: async () => {
      // Without a loaded address the press does nothing at all: no event, no copy, no toast.
      if (!meData?.address) return;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_WALLET);
      // Awaited, so that the toast reports success only once the copy has gone through.
      await clipboard.copy(meData.address);
      showToast({ type: ToastStatus.SUCCESS, message: t('MYPAGE_MODAL_COPIED') });
    },
    onPressQRCodeButton: () => {
      navigation.navigate('MyQRCodeScreen');
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_QR);
    },
    onPressMyAccountButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_ACCOUNT);
      navigation.navigate('MyAccount');
    },
    onPressArtistFollowButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_FOLLOW);
      navigation.navigate('ArtistFollow', { from: 'manage' });
    },
    onPressTwitterAccountLinkButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CONNECT_LIST);
      navigation.navigate('ExternalAccountConnectScreen');
    },
    onPressNoticeButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_NOTICE);
      navigation.navigate('NoticeListScreen');
    },
    onPressBroadcastAttendanceButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_BROADCAST_ATTENDANCE);
      navigation.navigate('OfflineEventListScreen');
    },
    onPressTwitterPostVerificationButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CONTENT_AUTH);
      navigation.navigate('TwitterPostVerificationScreen');
    },
    onPressInquiryButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_CS);
      ChannelManager.getInstance().openMessenger();
    },
    // Opened through links and not in the modal. A failure is caught and logged here, as the press
    // handler has no one to pass it on to.
    onPressHelpButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_HELP);
      links
        .open(HostConfig.HELP_PAGE_URL)
        .catch((error: unknown) => AppLogger.error('The help page did not open', error));
    },
    onPressPrivacyButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_PRIVACY);
      onPressWebViewModal(policy('privacy'));
    },
    onPressTermsOfUsageButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_SERVICE_POLICY);
      onPressWebViewModal(policy('terms'));
    },
    onPressOperationPolicyButton: () => onPressWebViewModal(policy('operations')),
    onPressMarketingAgreementButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_MARKETING_POLICY);
      onPressWebViewModal(marketingPolicy());
    },
    onPressLicensesButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_OPENSOURCE);
      onPressWebViewModal(HostConfig.LICENSES_PAGE_URL);
    },
  };
}
