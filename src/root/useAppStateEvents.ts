import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { checkNotificationPermission } from '@/core/push';
import { shell } from '@/platform/shell';

/** What the services learn when the app comes to the front or leaves it. */
export function useAppStateEvents(): void {
  useEffect(() => {
    let last = shell.appState();
    return shell.onAppState((state) => {
      if (last !== 'active' && state === 'active') {
        AppLogger.debug('App has come to the foreground!');
        void checkNotificationPermission();
        logAppsFlyerEvent('af_app_opened');
      }
      if (state === 'background') logEvent(ANALYTICS_EVENT_KEY.SWITCH_APP_BACKGROUND);
      last = state;
    });
  }, []);
}
