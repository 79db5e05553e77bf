import { expect, test, vi } from 'vitest';
import { getHttpClient } from '@/core/api';
import { AuthStore, UserAuthState } from '@/core/session';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { clearServerData, getCachedMe, getQueryClient } from './index';

test('a signed-in user is known again soon after all server data was forgotten', async () => {
  getHttpClient().defaults.adapter = async (config) => ({
    data: { profile: { nickname: 'moon', followingArtists: [] } },
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  });
  getQueryClient().setQueryData(['cards'], [1, 2]);
  simulatedPhone.online(false);
  clearServerData();
  expect(getQueryClient().getQueryData(['cards'])).toEqual([1, 2]);
  simulatedPhone.online(true);

  clearServerData();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getCachedMe()).toBeNull();

  AuthStore.getState().setUserState(UserAuthState.USER_ONBOARDED);
  clearServerData();
  await vi.waitFor(() => expect(getCachedMe()?.nickname).toBe('moon'));
  expect(getQueryClient().getQueryData(['cards'])).toBeUndefined();
});
