import type { Notifications } from './contract';
import { isCloudMessage } from './isCloudMessage';

export const notifications: Notifications = {
  show: ({ title, body }) => void present(title, body),
};

async function present(title: string, body: string) {
  const { scheduleNotificationAsync, setNotificationHandler } = await import('expo-notifications');
  // Cloud messages that arrive in the foreground are the app's own to show.
  setNotificationHandler({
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
  await scheduleNotificationAsync({ content: { title, body }, trigger: null });
}
