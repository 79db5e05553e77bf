import { AppLogger } from '@/core/logger';
import { fcm, pushAudience } from '@/core/push';
import { onSignOut } from '@/core/session';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import type { RemoteMessage } from '@/platform/cloudPush/contract';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { useInAppNotificationStore } from '@/stores';
import { isHigherVersion } from '@/utils/version';
import { deeplinkParser } from '../links';
import { getPayload, type NotificationPayload } from './payload';

export interface PushTokenUpload {
  pushToken: string;
  /** Such as "ko-KR". */
  deviceLocale: string;
}
type Uploader = (upload: PushTokenUpload) => Promise<unknown>;

/** Tokens from before this version are replaced once. */
const TOKENS_GOOD_SINCE = '2.17.0';

let stopListening = () => {};

// What still comes is for somebody who has left, and its link would open for the next one.
onSignOut(() => {
  stopListening();
  useInAppNotificationStore.getState().clearInAppNotification();
});

/** Connects the signed-in user to this device's pushes. A further call takes the place of the last. */
export async function setNotification(uploader: Uploader): Promise<void> {
  const upload = async (pushToken: string) => {
    const [{ languageCode, regionCode }] = device.locales();
    try {
      await uploader({ pushToken, deviceLocale: `${languageCode}-${regionCode}` });
    } catch (error) {
      AppLogger.error('upload fcm token failed', error);
    }
  };

  stopListening();
  // Without a token there are no cloud messages, and the next start tries again.
  prepareToken()
    .then(upload)
    .catch(() => undefined);
  const removals = [
    fcm().onTokenRefresh(upload),
    fcm().onMessage(showMessage),
    fcm().onNotificationOpened(openMessage),
  ];
  void openLaunchingNotification();
  removals.push(
    pushAudience.addNotificationListener((payload) => {
      showForegroundNotificationUI(payload);
      return true;
    }),
  );
  stopListening = () => removals.splice(0).forEach((remove) => remove());
}

async function prepareToken(): Promise<string> {
  const key = ASYNC_STORAGE_KEY.FcmTokenForceRefreshedVersion;
  if (isHigherVersion(TOKENS_GOOD_SINCE, (await keyValue.get(key)) ?? '0.0.1')) {
    await fcm().deleteToken();
    keyValue.set(key, device.appVersion).catch(() => undefined);
  }
  if (!fcm().isDeviceRegisteredForRemoteMessages()) await fcm().registerDeviceForRemoteMessages();
  return fcm().getToken();
}

function showMessage(message: RemoteMessage) {
  try {
    const payload = getPayload(message);
    if (payload.body.trim()) showForegroundNotificationUI(payload);
  } catch (error) {
    AppLogger.error('unreadable push message', error);
  }
}

function showForegroundNotificationUI(payload: NotificationPayload) {
  const { title, body } = payload;
  useInAppNotificationStore.setState({
    inAppNotification: {
      id: `${title}-${body}`,
      title,
      body,
      onPress: () => {
        openLinks(payload).catch((error: unknown) => AppLogger.error('push link failed', error));
        useInAppNotificationStore.getState().clearInAppNotification();
      },
    },
  });
}

async function openLinks({ link, deepLink }: NotificationPayload) {
  if (link) await deeplinkParser(link);
  if (deepLink) await deeplinkParser(deepLink);
}

function openMessage(message: RemoteMessage) {
  const open = async () => openLinks(getPayload(message));
  open().catch((error: unknown) => AppLogger.error('push link failed', error));
}

async function openLaunchingNotification() {
  try {
    const message = await fcm().getInitialNotification();
    const payload = message && getPayload(message);
    AppLogger.info('Initial notification was:', payload ?? 'N/A');
    if (payload) await openLinks(payload);
  } catch (error) {
    AppLogger.error('getInitialNotification() failed', error);
  }
}
