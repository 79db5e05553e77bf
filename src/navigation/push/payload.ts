import type { RemoteMessage } from '@/platform/cloudPush/contract';

export interface NotificationPayload {
  title: string;
  body: string;
  link?: string;
  deepLink?: string;
}

const textOrNone = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Throws when a marketing message can't be read. */
export function getPayload({ notification, data = {} }: RemoteMessage): NotificationPayload {
  if (data.notifly) {
    const { ti, bd, u } = JSON.parse(String(data.notifly)) as {
      ti: string;
      bd?: string;
      u?: string;
    };
    return { title: ti, body: bd ?? '', deepLink: u };
  }
  return {
    title: notification?.title ?? '',
    body: notification?.body ?? '',
    link: textOrNone(data.link),
    deepLink: textOrNone(data.deepLink),
  };
}
