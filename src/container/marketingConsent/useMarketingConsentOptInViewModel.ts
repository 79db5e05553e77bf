import { StackActions } from '@react-navigation/native';
import i18next from 'i18next';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  analytics,
  ANALYTICS_EVENT_KEY,
  logEvent,
  setMarketingConsentIdentify,
} from '@/core/analytics';
import { HostConfig } from '@/core/config';
import { AppLogger } from '@/core/logger';
import {
  checkNotificationPermission,
  requestNotificationPermission,
  visitNotificationSettings,
} from '@/core/push';
import { ASYNC_STORAGE_BOOLEAN, useSetAsyncStorageData } from '@/core/storage';
import { useGetMe } from '@/data';
import { tellPushAudience, usePutUserProfile } from '@/data/session';
import { showCheckToast } from '@/design-system/overlays/toast/showCheckToast';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { optInType, seenFlags } from './optInType';
import { parseMarketingConsentDate } from './parseMarketingConsentDate';

const TOAST_MS = 2000;

export function useMarketingConsentOptInViewModel({
  navigation,
  route,
}: MainScreenProps<'MarketingConsentOptIn'>) {
  const { from } = route.params;
  const { t } = useTranslation();
  const { refetch: refetchMe } = useGetMe();
  const { putUserProfile } = usePutUserProfile();
  const { mutate: storeSeen } = useSetAsyncStorageData(seenFlags[from]);
  const [modalVisible, setModalVisible] = useState(false);
  const stopWatching = useRef(() => {});

  const log = (event: string) => logEvent(event, { optin_type: from });

  const begin = useEffectEvent(() => {
    log(ANALYTICS_EVENT_KEY.VIEW_OPTIN);
    if (from === optInType.SIGNUP) void requestNotificationPermission();
  });
  useEffect(() => {
    begin();
    return () => stopWatching.current();
  }, []);

  const leave = () => {
    // At a start, the page of the link that brought the user here may lie beneath.
    if (from === optInType.SIGNUP) {
      navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
    } else {
      navigation.popToTop();
    }
  };

  const recordConsent = async () => {
    try {
      const { profile } = await putUserProfile({ marketingConsent: true });
      const { marketingConsentDate } = profile;
      tellPushAudience(profile);
      if (!marketingConsentDate) return;
      AppLogger.info('marketingConsent', marketingConsentDate);
      setMarketingConsentIdentify(marketingConsentDate);
      void refetchMe();
      analytics().setUserProperty('optedInMarketingPush', 'true');
      const agreeDate = parseMarketingConsentDate(marketingConsentDate);
      showCheckToast(t('SNACKBAR_MARKETINGAGREE', { agreeDate }), TOAST_MS);
    } catch (error) {
      AppLogger.error('PutMeProfileUseCase Error', error);
    }
  };
  const startRecordingConsent = () => void recordConsent();

  /** Ends as soon as the user is back from the system's settings. */
  const visitSettings = () =>
    new Promise<void>((resolve) => {
      stopWatching.current();
      stopWatching.current = visitNotificationSettings(() => {
        void checkNotificationPermission(startRecordingConsent);
        resolve();
      });
    });

  return {
    modalVisible,
    setModalVisible,
    policyUrl: `${HostConfig.PUBLIC_SITE_URL}/tavio/marketing-agreement${i18next.language === 'ko' ? '-ko' : ''}`,
    onLaterButton: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_OPTIN_SKIP);
      storeSeen(ASYNC_STORAGE_BOOLEAN.TRUE);
      showCheckToast(t('SNACKBAR_MARKETINGSKIP'), TOAST_MS);
      leave();
    },
    optinCTA: async () => {
      log(ANALYTICS_EVENT_KEY.CLICK_OPTIN_CTA);
      storeSeen(ASYNC_STORAGE_BOOLEAN.TRUE);
      await checkNotificationPermission(startRecordingConsent, visitSettings);
      leave();
    },
    onClickMarketingPolicy: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_OPTIN_DETAIL);
      setModalVisible(true);
    },
  };
}
