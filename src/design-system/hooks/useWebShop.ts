import { useTranslation } from 'react-i18next';
import { AppLogger } from '@/core/logger';
import { usePostWebLoginToken, webShopLoginAddress } from '@/data';
import { links } from '@/platform/links';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * Takes the signed-in user over to the web shop, where points are sold, and calls back when it has opened.
 * A user who can't get there is told.
 */
export function useWebShop() {
  const { t } = useTranslation();
  const { issueUserWebLoginToken } = usePostWebLoginToken();
  const [, openWebShop] = useOneAtATime(async (onOpened?: () => void) => {
    try {
      const token = await issueUserWebLoginToken();
      if (!token) throw new Error('There is no token');
      await links.open(webShopLoginAddress(token));
    } catch {
      // The error may hold the address, and with it the token.
      AppLogger.error('The web shop did not open');
      const message = t('SNACKBAR_FAIL');
      return useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
    }
    onOpened?.();
  });
  return openWebShop;
}
