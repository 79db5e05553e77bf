import { device } from '../device';
import { createEvents } from '../events';
import { callService, onServiceEvent } from '../hosted/hostedService';
import { notifications } from '../notifications';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { CloudPush, RemoteMessage } from './contract';

const SERVICE = 'cloud-push';
const own = { deviceId: device.deviceId };

const presses = createEvents<{ opened: RemoteMessage }>();
let backgroundHandler: ((message: RemoteMessage) => void) | undefined;

function showBySystem(message: RemoteMessage) {
  if (!message.notification) return;
  const { title, body } = message.notification;
  notifications.show({
    title: title ?? '',
    body: body ?? '',
    onPress: () => presses.emit('opened', message),
  });
}

/** The browser build gets its messages from the sandbox. */
export const cloudPush: CloudPush = {
  getToken: async () => (await callService<{ token: string }>(SERVICE, 'get-token', own)).token,
  deleteToken: () => callService(SERVICE, 'delete-token', own),
  onTokenRefresh: (listener) =>
    onServiceEvent<{ token: string }>(SERVICE, 'token', ({ token }) => listener(token)),
  onMessage: (listener) =>
    onServiceEvent<RemoteMessage>(SERVICE, 'message', (message) => {
      if (simulatedPhone.currentAppState() === 'active') return listener(message);
      showBySystem(message);
      backgroundHandler?.(message);
    }),
  setBackgroundMessageHandler: (handler) => {
    backgroundHandler = handler;
  },
  onNotificationOpened: (listener) => presses.on('opened', listener),
  getInitialNotification: async () => simulatedPhone.takeLaunchMessage(),
  isDeviceRegisteredForRemoteMessages: () => true,
  registerDeviceForRemoteMessages: async () => undefined,
  getAPNSToken: async () => null,
  setAPNSToken: async () => undefined,
};
