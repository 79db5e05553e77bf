import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { shell } from '@/platform/shell';
import type { SendLogEvent } from '../chat';

/** A window that has just come or gone may still be on its way into the background. */
const SETTLED_MS = 1000;

interface PictureInPictureLog {
  isInPiPMode: boolean;
  sendLogEvent: SendLogEvent;
}

/** Logs whether the fan goes on watching in a small window, or only listens. */
export function usePIPLogAnalyticsAndroid({
  isInPiPMode,
  sendLogEvent,
}: PictureInPictureLog): void {
  const log = useEffectEvent((wasInPiPMode: boolean) => {
    const state = shell.appState();
    if (wasInPiPMode && state === 'active') sendLogEvent(ANALYTICS_EVENT_KEY.ENTER_LIVE_PIPMODE);
    if (!wasInPiPMode && state === 'background') {
      sendLogEvent(ANALYTICS_EVENT_KEY.ENTER_LIVE_BACKGROUND);
    }
  });
  useEffect(() => {
    setTimeout(() => log(isInPiPMode), SETTLED_MS);
  }, [isInPiPMode]);
}
