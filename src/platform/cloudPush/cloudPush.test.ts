import type { Notification, NotificationResponse } from 'expo-notifications';
import { expect, test, vi } from 'vitest';
// By its full name, because tests otherwise take the browser's variant.
import { cloudPush } from './index.js';

const phone = vi.hoisted(() => ({
  last: null as unknown,
  press: (_response: unknown): void => undefined,
}));
vi.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: (listener: typeof phone.press) => {
    phone.press = listener;
    return { remove: () => undefined };
  },
  getLastNotificationResponse: () => phone.last,
  clearLastNotificationResponse: () => (phone.last = null),
}));

/** A press on what the system has shown for a cloud message, or on a notification of the app itself. */
const pressOn = (identifier: string, link: string, type: 'push' | null = 'push') =>
  ({
    notification: {
      date: 1,
      request: { identifier, content: { data: { link } }, trigger: type && { type } },
    } as unknown as Notification,
  }) as NotificationResponse;

test('each press on a cloud message is told once, whether it launched the app or came later', async () => {
  const opened: unknown[] = [];
  const launch = pressOn('1', 'tavio://a');
  phone.last = launch;
  cloudPush.onNotificationOpened(({ data }) => opened.push(data));
  // Two imports at a time would get round the mock.
  await vi.dynamicImportSettled();
  expect(await cloudPush.getInitialNotification()).toMatchObject({ data: { link: 'tavio://a' } });

  // The library also tells its listeners of the launching press when they come soon enough.
  phone.press(launch);
  phone.press(pressOn('own', 'tavio://b', null));
  phone.press(pressOn('2', 'tavio://c'));
  expect(opened).toEqual([{ link: 'tavio://c' }]);

  phone.last = pressOn('3', 'tavio://d');
  expect(await cloudPush.getInitialNotification()).toBeNull();
});
