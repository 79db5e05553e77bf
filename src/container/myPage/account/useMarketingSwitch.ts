/*
 * Changes the marketing consent in either direction. Both ways go through record, which waits for
 * the server before it touches analytics or the push audience, so a refused change reaches neither
 * and ends in the failure toast. The switch has no state here: it follows the consent date in
 * meData, and so moves once the refetch has brought the new one.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { parseMarketingConsentDate } from '@/container/marketingConsent';
import {
  analytics,
  ANALYTICS_EVENT_KEY,
  logEvent,
  setMarketingConsentIdentify,
} from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useGetMe } from '@/data';
import { tellPushAudience, usePutUserProfile } from '@/data/session';
import { ToastStatus, useToastStore } from '@/stores';

/** Gives consent to marketing at once, and takes it back after a question. */
export function useMarketingSwitch(from: string) {
  const { t } = useTranslation();
  const { meData, refetch } = useGetMe();
  const { putUserProfile } = usePutUserProfile();
  const showToast = useToastStore((state) => state.showToast);
  const [isMarketingConsentModalVisible, setIsMarketingConsentModalVisible] = useState(false);

  /** Gives the day of the consent that the server has noted, if it has. */
  const record = async (marketingConsent: boolean): Promise<Date | undefined> => {
    const { profile } = await putUserProfile({ marketingConsent });
    // Not awaited, so the toast does not wait for the new data.
    void refetch();
    analytics().setUserProperty('optedInMarketingPush', String(marketingConsent));
    tellPushAudience(profile);
    return profile.marketingConsentDate;
  };
  const tellFailure = (failure: unknown) => {
    AppLogger.error('The marketing consent could not be changed', failure);
    showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
  };
  const tell = (message: string) => showToast({ type: ToastStatus.SUCCESS, message });

  const consent = async () => {
    const date = await record(true);
    // Without a noted day there is nothing to name in the toast, so consent ends silently.
    if (!date) return;
    setMarketingConsentIdentify(date);
    const agreeDate = parseMarketingConsentDate(date);
    tell(t('MYPAGE_ACCOUNT_NOTI_MARKETING_DATE', { agreeDate }));
  };
  const withdraw = async () => {
    await record(false);
    setMarketingConsentIdentify();
    // The server's date stands for a consent, so the day of a withdrawal comes from the phone's
    // clock.
    const denyDate = parseMarketingConsentDate(new Date());
    tell(t('SNACKBAR_MARKETINGCANCEL', { denyDate }));
  };

  return {
    isMarketingConsentModalVisible,
    setIsMarketingConsentModalVisible,
    onPressMarketingConsentSwitchButton: () => {
      if (meData?.marketingConsentDate) return setIsMarketingConsentModalVisible(true);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MARKETING_CONSENT, { status: 'on', from });
      consent().catch(tellFailure);
    },
    /** "Yes, I will withdraw". */
    onPressMarketingConsentModalCancelButton: () => {
      // Runs on while the dialog closes at once. The log below therefore counts the answer, not
      // the server's success.
      withdraw().catch(tellFailure);
      setIsMarketingConsentModalVisible(false);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MARKETING_CONSENT, { status: 'off', from });
    },
  };
}
