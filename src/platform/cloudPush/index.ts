import type { EventSubscription } from 'expo-modules-core';
import type { Notification } from 'expo-notifications';
import { isCloudMessage } from '../notifications/isCloudMessage';
import { shell } from '../shell';
import type { CloudPush, RemoteMessage } from './contract';

const load = () => import('expo-notifications');
type Library = Awaited<ReturnType<typeof load>>;

function listen(subscribe: (library: Library) => EventSubscription): () => void {
  const subscription = load().then(subscribe);
  return () => void subscription.then((one) => one.remove());
}

function toMessage({ request: { content, trigger } }: Notification): RemoteMessage {
  const remote = trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;
  // A notification that the system itself has shown comes back without its message.
  return {
    notification: remote ? remote.notification : { title: content.title, body: content.body },
    data: remote?.data ?? content.data,
  };
}

let backgroundHandler: ((message: RemoteMessage) => void) | undefined;
let knownToken: string | undefined;
let asking = 0;
let isLaunchOver = false;
let launching: Notification | undefined;

/** The library may tell its listeners, too, of the press that launched the app. */
const isLaunching = ({ date, request }: Notification) =>
  date === launching?.date && request.identifier === launching.request.identifier;

export const cloudPush: CloudPush = {
  getToken: async () => {
    asking += 1;
    try {
      const { data } = await (await load()).getDevicePushTokenAsync();
      knownToken = String(data);
      return knownToken;
    } finally {
      asking -= 1;
    }
  },
  deleteToken: async () => (await load()).unregisterForNotificationsAsync(),
  onTokenRefresh: (listener) =>
    listen((library) =>
      library.addPushTokenListener(({ data }) => {
        const token = String(data);
        // The library also announces each token that was asked for.
        if (asking > 0 || token === knownToken) return;
        knownToken = token;
        listener(token);
      }),
    ),
  onMessage: (listener) =>
    listen((library) =>
      library.addNotificationReceivedListener((notification) => {
        if (!isCloudMessage(notification)) return;
        const receive = shell.appState() === 'active' ? listener : backgroundHandler;
        receive?.(toMessage(notification));
      }),
    ),
  setBackgroundMessageHandler: (handler) => {
    backgroundHandler = handler;
  },
  onNotificationOpened: (listener) =>
    listen((library) =>
      library.addNotificationResponseReceivedListener(({ notification }) => {
        if (!isCloudMessage(notification) || isLaunching(notification)) return;
        listener(toMessage(notification));
      }),
    ),
  getInitialNotification: async () => {
    // The library also keeps later presses, which came to a running app.
    if (isLaunchOver) return null;
    isLaunchOver = true;
    const { clearLastNotificationResponse, getLastNotificationResponse } = await load();
    launching = getLastNotificationResponse()?.notification;
    clearLastNotificationResponse();
    return launching && isCloudMessage(launching) ? toMessage(launching) : null;
  },
  isDeviceRegisteredForRemoteMessages: () => true,
  registerDeviceForRemoteMessages: async () => undefined,
  getAPNSToken: async () => null,
  setAPNSToken: async () => undefined,
};
