/*
 * Pairs a flag, which decides what is mounted and can be pressed, with an animated value that
 * tells how far the menu has moved. Opening sets the flag and then animates. Closing animates
 * first and drops the flag at the end, so that the parts stay mounted until they are gone from
 * sight.
 */
import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useFocusBackHandler } from '@/design-system/hooks/useFocusBackHandler';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';

const MOVE = { duration: 200, easing: Easing.ease };
const CLOSED = 1;
const OPEN = 0;

/** `progress` runs from 0, open, to 1, closed. The menu counts as open until it has closed altogether. */
export function useActionMenu() {
  const [isOpen, setOpen] = useState(false);
  const progress = useSharedValue(CLOSED);
  const isInFront = useIsInFront();

  const close = () =>
    progress.set(
      withTiming(CLOSED, MOVE, (hasEnded) => {
        // The callback runs on the UI thread, while state has to be set on the JS thread. An
        // animation that was cut short leaves the flag alone.
        if (hasEnded) scheduleOnRN(setOpen, false);
      }),
    );
  const toggleMenu = () => {
    // The flag still holds while the menu closes, so a press then starts the closing again and
    // doesn't reopen it.
    if (isOpen) return close();
    logEvent(ANALYTICS_EVENT_KEY.CLICK_COLLECT_ACTIONLIST, { status: 'open' });
    setOpen(true);
    logEvent(ANALYTICS_EVENT_KEY.VIEW_COLLECT_ACTIONLIST);
    progress.set(withTiming(OPEN, MOVE));
  };

  // Whoever comes back finds it closed.
  if (!isInFront && isOpen) setOpen(false);
  useEffect(() => {
    if (!isInFront) progress.set(CLOSED);
  }, [isInFront, progress]);

  useFocusBackHandler(() => {
    if (isOpen) close();
    // True while open, so that the back press is used up by closing the menu.
    return isOpen;
  }, [isOpen]);

  return { isOpen, progress, toggleMenu };
}
