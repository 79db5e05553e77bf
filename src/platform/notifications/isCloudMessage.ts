import type { Notification } from 'expo-notifications';

/** Tells cloud messages from the notifications that the app makes itself. */
export const isCloudMessage = ({ request: { trigger } }: Notification): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';
