import i18next from 'i18next';
import { BuildConfig } from '@/core/config';
import { marketingMessaging } from '@/platform/marketingMessaging';
import { permissions } from '@/platform/permissions';
import { ageOf, artistNames, cardCounts, onOff, type ServiceUser } from './serviceUser';

/** Marketing messaging. The service starts when the one instance is first asked for. */
export class NotiflyManager {
  private static instance: NotiflyManager | undefined;

  static getInstance(): NotiflyManager {
    return (NotiflyManager.instance ??= new NotiflyManager());
  }

  private constructor() {
    marketingMessaging.init({
      projectId: BuildConfig.NOTIFLY_PROJECT_ID,
      userName: BuildConfig.NOTIFLY_USERNAME,
      password: BuildConfig.NOTIFLY_PASSWORD,
    });
  }

  sendNotiflyEvent(name: string, properties: Record<string, unknown>): void {
    marketingMessaging.track(name, properties);
  }

  async setNotiflyUser(me: ServiceUser): Promise<void> {
    marketingMessaging.setUserId(String(me.id));
    const pushStatus = await permissions.notification.status();
    marketingMessaging.setUserProperties({
      'User id': me.id,
      'Wallet id': me.address,
      Age: ageOf(me.birth),
      Nickname: me.nickname,
      marketing_consent: onOff(Boolean(me.marketingConsentDate)),
      push_notification: onOff(pushStatus === 'granted'),
      // Android has no such question.
      'ATT allowed': 'false',
      following_artists: artistNames(me),
      signup_date: me.createdAt,
      language: (i18next.language ?? '').replace('_', '-'),
      platform: 'android',
    });
    cardCounts(me).forEach(([property, count]) =>
      marketingMessaging.setUserProperties({ [property]: count }),
    );
  }

  /** From now on, messages are nobody's. */
  forgetUser(): void {
    marketingMessaging.setUserId(null);
  }

  setPushNotificationIdentify(status: string): void {
    marketingMessaging.setUserProperties({ push_notification: onOff(status === 'granted') });
  }

  setMarketingConsentIdentify(consentDate?: Date): void {
    marketingMessaging.setUserProperties({ marketing_consent: onOff(Boolean(consentDate)) });
  }
}
