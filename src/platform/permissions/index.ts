import {
  Linking,
  PermissionsAndroid,
  type Permission as SystemPermission,
  type PermissionStatus as SystemAnswer,
} from 'react-native';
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

const ANSWERS: Record<SystemAnswer, PermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

/** Only an answer tells whether it was refused for good; the system doesn't say it afterwards. */
const ofSystem = (name: SystemPermission): Permission => ({
  status: async () => ((await PermissionsAndroid.check(name)) ? 'granted' : 'denied'),
  request: async () => ANSWERS[await PermissionsAndroid.request(name)],
});

export const permissions: Permissions = {
  notification,
  storageWrite: ofSystem(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE),
  camera: ofSystem(PermissionsAndroid.PERMISSIONS.CAMERA),
  tracking,
  // It fails while the page from an earlier press is still open.
  openNotificationSettings: () => void openNotificationSettings().catch(() => undefined),
  openAppSettings: () => void Linking.openSettings().catch(() => undefined),
};

async function openNotificationSettings() {
  const { startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync('android.settings.APP_NOTIFICATION_SETTINGS', {
    extra: { 'android.provider.extra.APP_PACKAGE': device.packageId },
  });
}
