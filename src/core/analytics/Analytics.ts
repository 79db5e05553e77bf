import { EventLogger } from '@/core/logger';
import { logAppsFlyer } from './appsFlyer';
import { MixpanelManager } from './MixpanelManager';
import { NotiflyManager } from './NotiflyManager';

export { ANALYTICS_EVENT_KEY } from './eventNames';
export { MAIN_BOTTOMSHEET_CONTENT, SCREEN_NAME } from './eventValues';

/** The outside services that an event may go to, as bits of one set. */
export const AnalyticsSink = {
  MIXPANEL: 2,
  FIREBASE: 4,
  ONESIGNAL: 16,
  ADJUST: 32,
  NOTIFLY: 64,
} as const;

/** `ADJUST` is in the set, but nothing is sent to it. */
export const ENABLED_ANALYTICS_SINKS =
  AnalyticsSink.MIXPANEL | AnalyticsSink.ADJUST | AnalyticsSink.NOTIFLY;

/** Values that are undefined are not sent. */
export type EventProperties = Readonly<
  Record<string, string | number | boolean | readonly (string | number)[] | null | undefined>
>;

let readSelectedArtist: () => string | undefined = () => undefined;

/** The store of artists says here whom events are about: it lies above this module. */
export function provideSelectedArtist(read: typeof readSelectedArtist): void {
  readSelectedArtist = read;
}

const isEnabled = (sink: number) => (ENABLED_ANALYTICS_SINKS & sink) !== 0;
const echo = (service: string, name: string, properties: object) =>
  EventLogger.info(`${service} logEvent : ${name} ${JSON.stringify(properties)}`);

/** Records what a user did. The selected artist goes with it unless the caller names one. */
export function logEvent(name: string, properties?: EventProperties): void {
  const artist = readSelectedArtist();
  const sent = { ...(artist && { artist }), ...properties };
  if (isEnabled(AnalyticsSink.MIXPANEL)) {
    MixpanelManager.getInstance().sendMixPanelEvent(name, sent);
    echo('MIXPANEL', name, sent);
  }
  if (isEnabled(AnalyticsSink.NOTIFLY)) {
    NotiflyManager.getInstance().sendNotiflyEvent(name, sent);
    echo('NOTIFLY', name, sent);
  }
}

/** Records a moment that campaigns are measured by. */
export function logAppsFlyerEvent(name: string, properties: EventProperties = {}): void {
  logAppsFlyer(name, properties);
  echo('APPSFLYER', name, properties);
}

export function setPushNotificationIdentify(status: string): void {
  MixpanelManager.getInstance().setPushNotificationIdentify(status);
  NotiflyManager.getInstance().setPushNotificationIdentify(status);
}

/** Without a date the user has withdrawn the consent. */
export function setMarketingConsentIdentify(consentDate?: Date): void {
  MixpanelManager.getInstance().setMarketingConsentIdentify(consentDate);
  NotiflyManager.getInstance().setMarketingConsentIdentify(consentDate);
}
