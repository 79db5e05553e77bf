import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getHttpClient } from '@/core/api';
import { getQueryClient } from '@/data';
import { ArtistStore } from '@/stores';
import { useArtistSwitchScreenTransition } from './index';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>{children}</QueryClientProvider>
);
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the overlay greets every artist but the first, and each one is logged', async () => {
  const logged: string[] = [];
  getHttpClient().defaults.adapter = async (config) => {
    logged.push(`${config.method} ${config.url} ${JSON.parse(config.data).artistId}`);
    return { data: '', status: 200, statusText: 'OK', headers: {}, config };
  };
  const { result } = renderHook(useArtistSwitchScreenTransition, { wrapper });
  const isVisible = () => result.current.isSwitchScreenVisible;

  const steps: [artist: string, isShown: boolean][] = [
    ['vellora', false],
    ['ondrel', true],
    ['ondrel', false],
    ['  ', false],
    // Back from nobody to the artist who was there before.
    ['ondrel', false],
    ['vellora', true],
  ];
  for (const [artist, isShown] of steps) {
    act(() => ArtistStore.setState({ selectedArtistName: artist }));
    expect([artist, isVisible()]).toEqual([artist, isShown]);
    await wait(1900);
    expect(isVisible()).toBe(isShown);
    await wait(100);
    expect(isVisible()).toBe(false);
  }
  const log = (artist: string) => `put /bff/v3/users/activity-logs ${artist}`;
  expect(logged).toEqual(['vellora', 'ondrel', '  ', 'ondrel', 'vellora'].map(log));
});

test('a log that failed is sent again, but not for the next user', async () => {
  const send = vi.fn().mockRejectedValue(new Error('no network'));
  getHttpClient().defaults.adapter = send;
  ArtistStore.setState({ selectedArtistName: '' });
  renderHook(useArtistSwitchScreenTransition, { wrapper });
  getQueryClient().setQueryData(['users', 'me'], { data: { profile: { followingArtists: [] } } });
  act(() => ArtistStore.setState({ selectedArtistName: 'ondrel' }));
  await wait(60_000);
  expect(send).toHaveBeenCalledTimes(4);

  act(() => ArtistStore.setState({ selectedArtistName: 'pyxane' }));
  getQueryClient().clear();
  await wait(60_000);
  expect(send).toHaveBeenCalledTimes(5);
});
