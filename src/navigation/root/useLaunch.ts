import { useEffect, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { firstScreenStands } from '@/core/firstScreen';
import { AppLogger } from '@/core/logger';
import { UserAuthState } from '@/core/session';
import { useAuth } from '@/data/session';
import { launchScreen } from '@/platform/launchScreen';
import { orientation } from '@/platform/orientation';
import { useAuthStore } from '@/stores';

const LAUNCH_SCREEN_MS = 2000;

/** The start: who is signed in, and how long the launch screen stays. */
export function useLaunch(isUpdateCheckAnswered: boolean): void {
  const { check, isPrivyReady } = useAuth();
  const isLoading = useAuthStore(({ userState }) => userState === UserAuthState.USER_DATA_LOADING);
  const [hasStoodLongEnough, setStoodLongEnough] = useState(false);

  useEffect(() => {
    logEvent(ANALYTICS_EVENT_KEY.APP_OPEN);
    orientation
      .lockPortrait()
      .catch((error: unknown) => AppLogger.warn('The screen is free to turn', error));
    setTimeout(() => setStoodLongEnough(true), LAUNCH_SCREEN_MS);
  }, []);

  useEffect(() => {
    if (isPrivyReady && isLoading) void check();
    // Only a login service that becomes ready starts the check: it ends the loading by itself.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isPrivyReady]);

  useEffect(() => {
    if (!isLoading) firstScreenStands();
  }, [isLoading]);

  const isReady = !isLoading && hasStoodLongEnough && isPrivyReady && isUpdateCheckAnswered;
  useEffect(() => {
    if (isReady) launchScreen.hide();
  }, [isReady]);
}
