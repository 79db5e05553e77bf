import type { Notifications, SystemNotification } from './contract';
import { isCloudMessage } from './isCloudMessage';

/** What to do on a press, by the notification's own id. */
const presses = new Map<string, () => void>();

async function prepare() {
  const library = await import('expo-notifications');
  // Cloud messages that arrive in the foreground are the app's own to show.
  library.setNotificationHandler({
    handleNotification: async (notification) => {
      const isOwn = !isCloudMessage(notification);
      return {
        shouldShowBanner: isOwn,
        shouldShowList: isOwn,
        shouldPlaySound: isOwn,
        shouldSetBadge: false,
      };
    },
  });
  library.addNotificationResponseReceivedListener(({ notification: { request } }) => {
    presses.get(request.identifier)?.();
    presses.delete(request.identifier);
  });
  return library;
}
let prepared: ReturnType<typeof prepare> | undefined;

async function present({ title, body, onPress }: SystemNotification) {
  const library = await (prepared ??= prepare());
  const content = { title, body };
  const id = await library.scheduleNotificationAsync({ content, trigger: null });
  if (onPress) presses.set(id, onPress);
}

export const notifications: Notifications = {
  show: (notification) => void present(notification),
};
