import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { getHttpClient } from '@/core/api';
import { getCachedMe, getQueryClient, useGetMe } from '../index';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>{children}</QueryClientProvider>
);

test('the user is fetched on request, read by everybody and forgotten at sign-out', async () => {
  const send = vi.fn(async (config) => ({
    data: { profile: { nickname: 'moon', followingArtists: [] } },
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  }));
  getHttpClient().defaults.adapter = send;
  const { result, rerender } = renderHook(() => useGetMe(true), { wrapper });
  expect(send).not.toHaveBeenCalled();
  expect(getCachedMe()).toBeNull();

  const answer = await act(() => result.current.refetch());
  expect(answer.data?.nickname).toBe('moon');
  expect(getCachedMe()?.nickname).toBe('moon');
  await waitFor(() => expect(result.current.meData).toBeDefined());
  const { meData } = result.current;
  rerender();
  // An effect that depends on the user must not run at every draw.
  expect(result.current.meData).toBe(meData);

  const waiting = { queryKey: ['cards'], queryFn: () => new Promise(() => {}) };
  const other = expect(getQueryClient().fetchQuery(waiting)).rejects.toThrow('CancelledError');
  await act(() => result.current.resetUser());
  await other;
  expect(getCachedMe()).toBeNull();
});
