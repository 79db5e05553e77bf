import { PermissionsAndroid, type PermissionStatus as SystemAnswer } from 'react-native';
import { device } from '../device';
import type { Permission, Permissions, PermissionStatus } from './contract';
import { tracking } from './tracking';

const loadNotifications = () => import('expo-notifications');

interface NotificationAnswer {
  granted: boolean;
  canAskAgain: boolean;
}
const toStatus = ({ granted, canAskAgain }: NotificationAnswer): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const notification: Permission = {
  status: async () => toStatus(await (await loadNotifications()).getPermissionsAsync()),
  request: async () => {
    const { requestPermissionsAsync } = await loadNotifications();
    const ios = { allowAlert: true, allowSound: true };
    return toStatus(await requestPermissionsAsync({ ios }));
  },
};

const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
const STORAGE_ANSWERS: Record<SystemAnswer, PermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

const storageWrite: Permission = {
  status: async () =>
    (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) ? 'granted' : 'denied',
  request: async () => STORAGE_ANSWERS[await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE)],
};

export const permissions: Permissions = {
  notification,
  storageWrite,
  tracking,
  // It fails while the page from an earlier press is still open.
  openNotificationSettings: () => void openNotificationSettings().catch(() => undefined),
};

async function openNotificationSettings() {
  const { startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync('android.settings.APP_NOTIFICATION_SETTINGS', {
    extra: { 'android.provider.extra.APP_PACKAGE': device.packageId },
  });
}
