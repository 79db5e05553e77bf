import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { keepPlaying } from '@/platform/backgroundPlay';

const channel = {
  id: 'tavio_live_foreground_service',
  name: 'Service to keep Tavio Live alive',
};

/** Keeps the broadcast alive behind other apps, and tells the fan so. */
export function useKeepPlaying(isAllowed: boolean): void {
  const { t } = useTranslation();
  const title = t('LIVE_BACKGROUND_NOTIFICATION_TITLE');
  const body = t('LIVE_BACKGROUND_NOTIFICATION_BODY');
  useEffect(
    () => (isAllowed ? keepPlaying({ channel, title, body }) : undefined),
    [isAllowed, title, body],
  );
}
