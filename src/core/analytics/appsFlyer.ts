import { BuildConfig } from '@/core/config';
import { EventLogger } from '@/core/logger';
import { attribution } from '@/platform/attribution';

/** Links of campaigns begin with it. Empty when the build has none. */
export const APPSFLYER_URL = BuildConfig.APPSFLYER_ONELINK_URL;

export function initializeAppsFlyer(): void {
  attribution
    .init({
      devKey: BuildConfig.APPSFLYER_DEV_KEY,
      appId: BuildConfig.APPSFLYER_APP_ID,
      isDebug: BuildConfig.BUILD_ENV !== 'PROD',
      timeToWaitForATTUserAuthorization: 10,
      onDeepLinkListener: true,
      onInstallConversionDataListener: true,
      manualStart: true,
    })
    .then(
      (answer) => EventLogger.info('AppsFlyer initialized successfully', answer),
      (error: unknown) => EventLogger.info('Failed to initialize AppsFlyer', error),
    );
}

/** Nothing is sent before the service knows whom it is about. */
export function setAppsFlyerUser(userId: string): void {
  attribution.setCustomerUserId(userId, () => attribution.start());
}

/** Hands on the link that each campaign promised, undefined when it promised none. */
export function onAppsFlyerDeepLink(handler: (link: string | undefined) => void): () => void {
  return attribution.onDeepLink(({ status, data }) => {
    if (status !== 'NOT_FOUND') handler(data?.deep_link_value);
  });
}

export function logAppsFlyer(name: string, values: Record<string, unknown> = {}): void {
  attribution.logEvent(name, values);
}
