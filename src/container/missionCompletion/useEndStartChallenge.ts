import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { useOpenHomeAnew } from './useOpenHomeAnew';

interface EndedAt {
  /** The place where the fan learns of it. */
  path: string;
  member?: string;
  type?: string;
}

/** Tells the fan that the Start challenge is over, and leads to Home's news. */
export function useEndStartChallenge(nextPage?: keyof MainStackParamList) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const openHomeAnew = useOpenHomeAnew(nextPage);

  return (at: EndedAt) => {
    const message = t('ATTENDANCE_GRID_ONBOARDING_EXPIRED_ERROR');
    showToast({ type: ToastStatus.INFO, message });
    logEvent(ANALYTICS_EVENT_KEY.TOAST_START_TIMEOUT, { ...at });
    openHomeAnew('Main');
  };
}
