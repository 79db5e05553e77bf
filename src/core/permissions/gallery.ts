import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';

/** From this Android on, an app may write to the gallery without a permission. */
const FIRST_API_WITH_OPEN_GALLERY = 29;
const hasOpenGallery = () => device.apiLevel >= FIRST_API_WITH_OPEN_GALLERY;

/** An app that may use some pictures may save its own. */
export const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited';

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
