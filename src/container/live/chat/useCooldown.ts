import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ToastStatus, useToastStore } from '@/stores';

/** What a fan is told who writes again too soon. */
export function useCooldown() {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  return {
    /** Whole seconds until then. */
    getRemainingTime: (endsAt?: number): number =>
      endsAt === undefined ? 0 : Math.ceil((endsAt - Date.now()) / 1000),
    showCooldownToast: (time: number): void => {
      Keyboard.dismiss();
      const message = t('LIVE_SESSION_SLOW_MODE_TOAST_TEXT', { time });
      showToast({ type: ToastStatus.INFO, message });
    },
  };
}
