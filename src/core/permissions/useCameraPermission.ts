import { useEffect, useEffectEvent, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';
import { shell } from '@/platform/shell';
import { useOneAtATime } from '@/utils/useOneAtATime';

const MEANING: Record<PermissionStatus, string> = {
  unavailable: 'This feature is not available (on this device / in this context)',
  denied: 'The permission has not been requested / is denied but requestable',
  limited: 'The permission is limited: some actions are possible',
  granted: 'The permission is granted',
  blocked: 'The permission is denied and not requestable anymore',
};

/**
 * Whether the app may use the camera; undefined until the first answer. The user is asked once, when the
 * caller appears. Each time they come back to the app, maybe from its settings, the answer is only read: the
 * system's question sends the app to the background too, so asking there would never end.
 */
export function useCameraPermission() {
  const [cameraPermissionStatus, setStatus] = useState<PermissionStatus>();

  const learn = async (answer: Promise<PermissionStatus>) => {
    const status = await answer;
    AppLogger.debug('Camera permission status: ', status);
    setStatus(status);
    return status;
  };

  const [, check] = useOneAtATime(async (mayAsk: boolean) => {
    try {
      const status = await learn(permissions.camera.status());
      AppLogger.info(MEANING[status]);
      if (mayAsk && status === 'denied') await learn(permissions.camera.request());
    } catch (error) {
      AppLogger.error('Camera Permission Request Error: ', error);
    }
  });

  const begin = useEffectEvent(() => void check(true));
  const lookAgain = useEffectEvent(() => void check(false));
  useEffect(() => {
    begin();
    return shell.onAppState((state) => {
      if (state === 'active') lookAgain();
    });
  }, []);

  return { cameraPermissionStatus };
}
