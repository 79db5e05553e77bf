import { setPushNotificationIdentify } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';

type Action = () => unknown;

/** From this Android on, an app may write to the gallery without a permission. */
const FIRST_API_WITH_OPEN_GALLERY = 29;
const hasOpenGallery = () => device.apiLevel >= FIRST_API_WITH_OPEN_GALLERY;

export async function requestNotificationPermission(): Promise<void> {
  AppLogger.info('requestNotificationPermission');
  const status = await permissions.notification.request();
  AppLogger.info('notification request status ', status);
}

/** Reads the permission without asking the user, tells the analytics services, and runs one action. */
export async function checkNotificationPermission(
  onGranted?: Action,
  onDenied?: Action,
): Promise<void> {
  try {
    const status = await permissions.notification.status();
    AppLogger.info('checkNotificationPermission ', status);
    setPushNotificationIdentify(status);
    await (status === 'granted' ? onGranted : onDenied)?.();
  } catch (error) {
    AppLogger.info('checkNotificationPermission catch: ', error);
  }
}

export function requestATTPermission(): void {
  AppLogger.info('requestATTPermission');
  const ask = async () => {
    AppLogger.info('getTrackingStatus status ', await permissions.tracking.status());
    AppLogger.info('ATT request status ', await permissions.tracking.request());
  };
  ask().catch((error: unknown) => AppLogger.error('requestATTPermission', error));
}

/** Runs the action that fits the answer, and gives its result. */
export async function requestAndroidStoragePermission<Granted, Denied>(actions: {
  onGranted: () => Granted;
  onDenied: () => Denied;
}): Promise<Awaited<Granted> | Awaited<Denied>> {
  const isGranted =
    (await checkPhotoLibraryPermission()) === 'granted' ||
    (await requestPhotoLibraryPermission()) === 'granted';
  return isGranted ? await actions.onGranted() : await actions.onDenied();
}

export const checkPhotoLibraryPermission = async (): Promise<PermissionStatus> =>
  hasOpenGallery() ? 'granted' : permissions.storageWrite.status();

export const requestPhotoLibraryPermission = async (): Promise<PermissionStatus> =>
  hasOpenGallery() ? 'granted' : permissions.storageWrite.request();

export const openNotificationSettings = () => permissions.openNotificationSettings();
