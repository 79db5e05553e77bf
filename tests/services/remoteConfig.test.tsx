import { control, countRequests, endFaults, fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { remoteConfig, useRemoteConfig, useSuspenseArtistRemoteConfig } from '@/core/remoteConfig';
import { getQueryClient } from '@/data';
import { createRemoteConfig } from '@/platform/remoteConfig';

const FETCH = '/services/remote-config/fetch';
const setValues = (values: object) => control('POST', 'remote-config', values);

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense fallback={null}>{children}</Suspense>
  </QueryClientProvider>
);
async function read<Result>(hook: () => Result): Promise<Result> {
  const { result } = await act(async () => renderHook(hook, { wrapper }));
  await waitFor(() => expect(result.current).not.toBeNull());
  return result.current;
}

afterEach(async () => {
  await endFaults();
  getQueryClient().clear();
  remoteConfig().setConfigSettings({ minimumFetchIntervalMillis: 0 });
});

test('a switch is read in the type that its screen asks for', async () => {
  await setValues({
    a_text: 'false',
    a_flag: 'true',
    a_number: '12.5',
    a_link_vellora: 'tavio://x',
  });
  expect((await read(() => useRemoteConfig({ key: 'a_text' }))).data).toBe('false');
  expect((await read(() => useRemoteConfig({ key: 'a_flag', type: 'boolean' }))).data).toBe(true);
  expect((await read(() => useRemoteConfig({ key: 'a_number', type: 'number' }))).data).toBe(12.5);
  const link = await read(() => useSuspenseArtistRemoteConfig('a_link', 'vellora'));
  expect(link.data).toBe('tavio://x');
  expect(getQueryClient().getQueryData(['REMOTE_CONFIG', 'a_link_vellora'])).toBe('tavio://x');
});

test('two screens that read one switch ask once', async () => {
  const before = await countRequests(FETCH);
  await read(() => [useRemoteConfig({ key: 'a_text' }), useRemoteConfig({ key: 'a_text' })]);
  await read(() => useRemoteConfig({ key: 'a_text' }));
  expect((await countRequests(FETCH)) - before).toBe(1);
});

test('an unset switch and a silent service give the default', async () => {
  const unset = await read(() => useRemoteConfig({ key: 'nobody_set', defaultValue: true }));
  expect(unset.data).toBe(true);

  await fault({ path: FETCH, status: 503 });
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect((await read(() => useRemoteConfig({ key: 'a_text', defaultValue: 'x' }))).data).toBe('x');
  expect((await read(() => useRemoteConfig({ key: 'b_text' }))).data).toBeNull();
  await vi.waitFor(() =>
    expect(error.mock.calls.join()).toContain('Remote config fetch failed for key: a_text'),
  );
  error.mockRestore();
});

test('fetched values wait for their activation, and survive until the next start', async () => {
  const config = createRemoteConfig('app');
  const text = (one = config) => one.getValue('a_text').asString();
  await setValues({ a_text: 'one' });
  await config.fetchAndActivate();
  await setValues({ a_text: 'two' });
  await config.fetch(300);
  await config.fetch(0);
  expect(text()).toBe('one');
  await config.fetchAndActivate();
  expect(text()).toBe('two');

  await fault({ path: FETCH, drop: true });
  const nextStart = createRemoteConfig('app');
  await expect(nextStart.fetch(0)).rejects.toThrow();
  expect(text(nextStart)).toBe('two');
});

test('a change made while the app runs is announced, and the next reading has it', async () => {
  const config = createRemoteConfig('app');
  await config.fetchAndActivate();
  const listener = vi.fn();
  const stop = config.onConfigUpdated(listener);
  await vi.waitFor(async () => {
    await setValues({ shop_maintenance_state: true });
    expect(listener).toHaveBeenCalled();
  });
  expect(listener.mock.calls[0]).toEqual([{ updatedKeys: ['shop_maintenance_state'] }]);
  await config.fetchAndActivate();
  expect(config.getValue('shop_maintenance_state').asBoolean()).toBe(true);
  stop();
});

test('a network that never answers holds nobody for long', async () => {
  await fault({ path: FETCH, hang: true });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const settled = expect(createRemoteConfig('app').fetch(0)).rejects.toThrow('No answer within');
  await vi.advanceTimersByTimeAsync(10_000);
  await settled;
  vi.useRealTimers();
});
