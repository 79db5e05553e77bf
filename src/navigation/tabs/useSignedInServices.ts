import { useEffect, useEffectEvent } from 'react';
import { checkNotificationPermission, requestATTPermission } from '@/core/push';
import { getDeviceProfile, usePutUserProfile } from '@/data/session';
import { setNotification } from '../push';
import { tabsApi } from './tabsApi';

/** Asks for the permissions and connects the services that need a signed-in user. */
export function useSignedInServices() {
  const { putUserProfile } = usePutUserProfile();

  const connect = useEffectEvent(() => {
    requestATTPermission();
    void checkNotificationPermission();
    void setNotification(tabsApi.postPushToken);
    putUserProfile(getDeviceProfile()).catch(() => undefined); // The next start tells it again.
  });
  useEffect(() => connect(), []);
}
