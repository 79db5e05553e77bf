import { control, endFaults, fault, received } from '../harness/sandbox';
import { screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { checkNotificationPermission, fcm, pushAudience } from '@/core/push';
import { AuthStore, UserAuthState } from '@/core/session';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { setNotification, type PushTokenUpload } from '@/navigation/push';
import { useInAppNotificationStore } from '@/stores';

const opened: string[] = [];
vi.mock('@/navigation/links', () => ({
  deeplinkParser: async (link: string) => void opened.push(link),
}));

const RESET_VERSION = 'FCM_TOKEN_FORCE_REFRESHED_VERSION';
const push = (message: object) => control('POST', 'push', message);
const banner = () => useInAppNotificationStore.getState().inAppNotification;
const uploader = () => vi.fn<(upload: PushTokenUpload) => Promise<void>>(async () => {});
const deletions = async () =>
  (await received('cloud-push')).filter(({ operation }) => operation === 'delete-token').length;

/** Pushes until the app, which may still be connecting, shows it. */
const pushUntilShown = (message: object, shown = message) =>
  vi.waitFor(async () => {
    await push(message);
    expect(banner()).toMatchObject(shown);
  });

beforeEach(() => keyValue.set(RESET_VERSION, '2.17.0'));
afterEach(async () => {
  useInAppNotificationStore.getState().clearInAppNotification();
  opened.length = 0;
  await endFaults();
});

test.each([
  [null, 1, device.appVersion],
  ['2.16.9', 1, device.appVersion],
  ['2.17.0', 0, '2.17.0'],
  ['who knows', 0, 'who knows'],
])('after a reset by version %j the token is deleted %i times', async (stored, times, kept) => {
  if (stored) await keyValue.set(RESET_VERSION, stored);
  else await keyValue.remove(RESET_VERSION);
  const before = await deletions();
  const upload = uploader();
  await setNotification(upload);
  await vi.waitFor(() => expect(upload).toHaveBeenCalledTimes(1));
  expect(upload.mock.calls[0]![0]).toEqual({
    deviceLocale: 'en-US',
    pushToken: expect.stringMatching(/^push_/),
  });
  expect((await deletions()) - before).toBe(times);
  expect(await keyValue.get(RESET_VERSION)).toBe(kept);
});

test('a new token goes to the uploader of who is signed in now', async () => {
  const [former, current] = [uploader(), uploader()];
  await setNotification(former);
  await setNotification(current);
  await vi.waitFor(() => expect(current).toHaveBeenCalledTimes(1));
  former.mockClear();
  await vi.waitFor(async () => {
    await push({ newToken: true });
    expect(current.mock.calls.length).toBeGreaterThan(1);
  });
  expect(former).not.toHaveBeenCalled();
});

test.each([
  [
    { title: 'Live', body: 'Now', data: { link: 'tavio://live', deepLink: 'tavio://shop' } },
    { id: 'Live-Now', title: 'Live', body: 'Now' },
    ['tavio://live', 'tavio://shop'],
  ],
  [
    { title: 'Odd', body: 'Link', data: { link: 7 } },
    { id: 'Odd-Link', title: 'Odd', body: 'Link' },
    [],
  ],
  [
    { data: { notifly: '{"ti":"Sale","bd":"Today","u":"tavio://shop"}' } },
    { id: 'Sale-Today', title: 'Sale', body: 'Today' },
    ['tavio://shop'],
  ],
  [
    { title: 'Fans', body: '', launchURL: 'tavio://grid' },
    { id: 'Fans-', title: 'Fans', body: '' },
    ['tavio://grid'],
  ],
])('in the foreground %j shows as a banner that opens its links', async (message, shown, links) => {
  await setNotification(uploader());
  await pushUntilShown(message, shown);
  banner()!.onPress();
  expect(banner()).toBeUndefined();
  await vi.waitFor(() => expect(opened).toEqual(links));
});

test('pushes without a text or with an unreadable one show no banner', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  await setNotification(uploader());
  await pushUntilShown({ title: 'first', body: 'x' });
  await push({ title: 'blank', body: '  ' });
  await push({ data: { notifly: 'no JSON' } });
  await push({ title: 'no link', body: 'left to the service', service: 'push-audience' });
  await vi.waitFor(() => expect(document.body.textContent).toContain('left to the service'));
  expect(banner()?.title).toBe('first');
  error.mockRestore();
});

test('the push that launched the app opens its links once', async () => {
  const message = {
    notification: { title: 'a' },
    data: { link: 'tavio://a', deepLink: 'tavio://b' },
  };
  vi.spyOn(simulatedPhone, 'takeLaunchMessage').mockReturnValueOnce(message);
  await setNotification(uploader());
  await setNotification(uploader());
  await vi.waitFor(() => expect(opened).toEqual(['tavio://a', 'tavio://b']));
});

test('pressing a push that came in the background opens its links', async () => {
  await setNotification(uploader());
  simulatedPhone.appState('background');
  const shown = await vi.waitFor(async () => {
    await push({ title: 'Live', body: 'Now', data: { link: 'tavio://live' } });
    return screen.getAllByRole('button', { name: 'Live Now' })[0]!;
  });
  shown.click();
  await vi.waitFor(() => expect(opened).toEqual(['tavio://live']));
  expect(simulatedPhone.currentAppState()).toBe('active');
});

test('after a sign-out nothing shows that was for the fan', async () => {
  AuthStore.setState({ userState: UserAuthState.USER_ONBOARDED });
  await setNotification(uploader());
  await pushUntilShown({ title: 'before', body: 'x' });
  AuthStore.getState().resetAuth();
  expect(banner()).toBeUndefined();

  const arrived = vi.fn();
  const stop = fcm().onMessage(arrived);
  await push({ title: 'after', body: 'x' });
  await vi.waitFor(() => expect(arrived).toHaveBeenCalled());
  stop();
  expect(banner()).toBeUndefined();
});

test('a device that can’t be linked to its user is reported', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  await fault({ path: '/services/push-audience', status: 500 });
  await pushAudience.setExternalId('7');
  await pushAudience.addTag('vellora', 'true');
  await vi.waitFor(async () =>
    expect(await received('crash-reporting')).toMatchObject([
      { operation: 'record-error', body: { tag: 'OneSignal' } },
    ]),
  );
  expect(error.mock.calls.join()).toContain('ONESIGNAL Failed to set externalId');
  error.mockRestore();
});

test('the notification permission picks the action, whose failure harms nobody', async () => {
  const [granted, denied] = [vi.fn(), vi.fn().mockRejectedValue(new Error('no'))];
  simulatedPhone.permission('notification', 'granted');
  await checkNotificationPermission(granted, denied);
  expect([granted.mock.calls.length, denied.mock.calls.length]).toEqual([1, 0]);
  simulatedPhone.permission('notification', 'denied');
  await checkNotificationPermission(granted, denied);
  expect([granted.mock.calls.length, denied.mock.calls.length]).toEqual([1, 1]);
});
