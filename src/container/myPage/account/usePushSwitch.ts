/*
 * Reads the permission on mount and again when the app becomes active after another state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { checkNotificationPermission } from '@/core/push';
import { shell } from '@/platform/shell';

/** Shows what the system allows. Only its settings change that, so it is read anew after each visit. */
export function usePushSwitch(from: string): boolean {
  const [isOn, setIsOn] = useState(false);

  // Logs only a difference: on before and on after gives nothing. The listener below is set up
  // once, and the effect event lets it see the current isOn.
  const compare = useEffectEvent((isGranted: boolean) => {
    if (isGranted === isOn) return;
    const status = isGranted ? 'on' : 'off';
    logEvent(ANALYTICS_EVENT_KEY.CLICK_PUSH_NOTIFICATION, { status, from });
    setIsOn(isGranted);
  });

  useEffect(() => {
    // The first reading bypasses compare, so it is not logged as a change.
    void checkNotificationPermission(
      () => setIsOn(true),
      () => setIsOn(false),
    );
    let last = shell.appState();
    return shell.onAppState((state) => {
      if (state === 'active' && last !== 'active') {
        void checkNotificationPermission(
          () => compare(true),
          () => compare(false),
        );
      }
      last = state;
    });
  }, []);

  return isOn;
}
