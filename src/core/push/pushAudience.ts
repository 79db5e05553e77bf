import { BuildConfig } from '@/core/config';
import { crashlytics } from '@/core/crashReporting';
import { EventLogger } from '@/core/logger';
import { pushAudience as service } from '@/platform/pushAudience';

export class OneSignalError extends Error {
  override name = 'OneSignalError';

  constructor(text: string, detail?: unknown) {
    super(detail === undefined ? text : `${text}\n${JSON.stringify(detail)}`);
  }
}

const LINK_FAILED = 'ONESIGNAL Failed to set externalId';

export interface AudiencePayload {
  deepLink: string;
  title: string;
  body: string;
}

/** Pushes to audiences. Nobody waits for these calls: what fails is logged. */
export const pushAudience = {
  async initialize(): Promise<void> {
    try {
      await service.init({ appId: BuildConfig.ONESIGNAL_APP_ID, logLevel: 6, alertLevel: 0 });
      EventLogger.info('ONESIGNAL Initialized');
    } catch (error) {
      EventLogger.error('ONESIGNAL Failed to initialize', error);
    }
  },

  async setExternalId(userId: string): Promise<void> {
    try {
      const answer = await service.setExternalId(userId);
      if (answer.push?.success) {
        EventLogger.info('ONESIGNAL set externalId', userId);
        return;
      }
      EventLogger.error(LINK_FAILED, answer);
      crashlytics().recordError(new OneSignalError(LINK_FAILED, answer), 'OneSignal');
    } catch (failure) {
      EventLogger.error(LINK_FAILED, failure);
      const error = failure instanceof Error ? failure : new OneSignalError(LINK_FAILED);
      crashlytics().recordError(error, 'OneSignal');
    }
  },

  /** Pushes for the user who leaves no longer reach this device. */
  removeExternalId: (): Promise<void> => service.removeExternalId(),

  async addTag(key: string, value: string): Promise<void> {
    try {
      await service.addTag(key, value);
      EventLogger.info(`ONESIGNAL add tag ${key} ${value}`);
    } catch (error) {
      EventLogger.error('ONESIGNAL Failed to add tag', error);
    }
  },

  /** Offers each message with a link; true means that the app has shown it. Returns the removal. */
  addNotificationListener(handler: (payload: AudiencePayload) => boolean): () => void {
    return service.onForegroundMessage(({ launchURL, title, body }) =>
      launchURL ? handler({ deepLink: launchURL, title, body }) : false,
    );
  },
};
