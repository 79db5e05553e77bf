import { useEffect } from 'react';
import { BuildConfig } from '@/core/config';
import { crashlytics } from '@/core/crashReporting';
import { AppLogger } from '@/core/logger';
import { socialSdk } from '@/platform/socialSdk';

/** What waits until the first screen may show itself. */
export function useReadyServices(isReady: boolean): void {
  useEffect(() => {
    if (!isReady) return;
    crashlytics().log('App mounted.');
    socialSdk
      .initialize({
        appId: BuildConfig.FACEBOOK_APP_ID,
        clientToken: BuildConfig.FACEBOOK_CLIENT_TOKEN,
        automaticAppEvents: true,
        advertiserIdCollection: true,
        advertiserTracking: true,
      })
      .catch((error: unknown) => AppLogger.warn('The social SDK did not start', error));
  }, [isReady]);
}
