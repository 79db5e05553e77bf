import { setPushNotificationIdentify } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { permissions } from '@/platform/permissions';
import { shell } from '@/platform/shell';

type Action = () => unknown;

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

export const openNotificationSettings = () => permissions.openNotificationSettings();

/**
 * Opens the system's settings and tells once when the user is back from there. Gives what ends the wait.
 */
export function visitNotificationSettings(onReturn: () => void): () => void {
  let last = shell.appState();
  const stop = shell.onAppState((state) => {
    const isBack = state === 'active' && last === 'background';
    last = state;
    if (!isBack) return;
    stop();
    onReturn();
  });
  openNotificationSettings();
  return stop;
}
