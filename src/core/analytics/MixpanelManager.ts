import { BuildConfig } from '@/core/config';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { productAnalytics } from '@/platform/productAnalytics';
import { ageOf, artistNames, cardCounts, onOff, type ServiceUser } from './serviceUser';

/** Product analytics. The service starts when the one instance is first asked for. */
export class MixpanelManager {
  private static instance: MixpanelManager | undefined;

  static getInstance(): MixpanelManager {
    return (MixpanelManager.instance ??= new MixpanelManager());
  }

  private constructor() {
    productAnalytics.init({ token: BuildConfig.MIXPANEL_TOKEN, automaticEvents: true });
    productAnalytics.setLoggingEnabled(true);
  }

  sendMixPanelEvent(name: string, properties: Record<string, unknown>): void {
    productAnalytics.track(name, properties);
  }

  async setMixpanelIdentify(me: ServiceUser): Promise<void> {
    const set = productAnalytics.setUserProperty;
    productAnalytics.identify(String(me.id));
    set('User id', me.id);
    set('Wallet id', me.address);
    set('Age', ageOf(me.birth));
    set('Nickname', me.nickname);
    this.setPushNotificationIdentify(await permissions.notification.status());
    this.setMarketingConsentIdentify(me.marketingConsentDate);
    cardCounts(me).forEach(([property, count]) => set(property, count));
    set('following_artists', artistNames(me));
    set('signup_date', me.createdAt);
    const [locale] = device.locales();
    set('locale', locale.languageCode);
    set('country', locale.regionCode.toLowerCase());
  }

  setPushNotificationIdentify(status: string): void {
    productAnalytics.setUserProperty('push_notification', onOff(status === 'granted'));
  }

  setMarketingConsentIdentify(consentDate?: Date): void {
    productAnalytics.setUserProperty('marketing_consent', onOff(Boolean(consentDate)));
  }

  /** From now on, events are nobody's. */
  reset(): void {
    productAnalytics.reset();
  }

  getDistinctId(): Promise<string> {
    return productAnalytics.getDistinctId();
  }
}
