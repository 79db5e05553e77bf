import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useReachability } from '@/core/reachability';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { ToastStatus, useToastStore } from '@/stores';

/** Says why the show stands still, for as long as the phone has no network. It comes back after other messages. */
export function useNetworkToast(): void {
  const { t } = useTranslation();
  const message = t('NETWORK_CONNECTION_ERROR_TOAST_TEXT');
  const isOffline = useReachability() === false;
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!isOffline || !isInFront) return;
    const { getState, subscribe } = useToastStore;
    const show = () => getState().showToast({ type: ToastStatus.INFO, message, persist: true });
    show();
    const stop = subscribe(({ isVisible }) => {
      if (!isVisible) show();
    });
    return () => {
      stop();
      const toast = getState();
      if (toast.persist && toast.message === message) toast.onClose();
    };
  }, [isOffline, isInFront, message]);
}
