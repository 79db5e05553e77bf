import { useEffect, useEffectEvent } from 'react';
import { checkNotificationPermission } from '@/core/push';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageDataWithSuspense,
} from '@/core/storage';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { useDialogStore } from '@/design-system/overlays/dialog';
import { isMember, type MySubscription } from '@/domain/memberships';
import { device } from '@/platform/device';
import { useLiveBackgroundNotificationDialog } from './useLiveBackgroundNotificationDialog';

/** From here on a broadcast can only play on in the background with a notification. */
const FIRST_API_WITH_NOTICE = 31;

/** Asks a member once to allow notifications, while they look at the tab and nothing else asks. */
export function useBackgroundPlaybackPrompt(subscription: MySubscription): void {
  const key = ASYNC_STORAGE_KEY.IsLiveBackgroundNotificationDialogSeen;
  const { data: seen } = useGetAsyncStorageDataWithSuspense(key);
  const { showLiveBackgroundNotificationDialog } = useLiveBackgroundNotificationDialog();
  const ifStillHere = useIfStillHere();
  const mayAsk =
    useIsInFront() &&
    device.apiLevel >= FIRST_API_WITH_NOTICE &&
    isMember(subscription) &&
    seen !== ASYNC_STORAGE_BOOLEAN.TRUE;

  const ask = useEffectEvent(() =>
    checkNotificationPermission(undefined, () =>
      ifStillHere(() => {
        if (!useDialogStore.getState().isVisible) showLiveBackgroundNotificationDialog();
      }),
    ),
  );
  useEffect(() => {
    if (mayAsk) void ask();
  }, [mayAsk]);
}
