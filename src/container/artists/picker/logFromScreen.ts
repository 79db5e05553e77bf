import { logEvent, type EventProperties } from '@/core/analytics';
import { SharedUIStore } from '@/stores';

/** Logs an event of the picker with the screen on which it was opened. */
export const logFromScreen = (event: string, properties?: EventProperties) =>
  logEvent(event, { from: SharedUIStore.getState().screenName, ...properties });
