import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthStore } from '@/core/session';
import { credentials } from '@/platform/credentials';
import { tokenContainer } from './index';

beforeEach(() => credentials.clear());
afterEach(() => vi.restoreAllMocks());

const failWrites = () =>
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new Error('storage is full');
  });

test('operations take effect in the order in which they were called', async () => {
  const finished: string[] = [];
  const done = (name: string) => (value: unknown) => finished.push(`${name} ${value}`);
  await Promise.all([
    tokenContainer.setToken('A').then(done('set')),
    tokenContainer.getToken().then(done('get')),
    tokenContainer.loadToken().then(done('load')),
    tokenContainer.saveToken('B').then(done('save')),
    tokenContainer.getToken().then(done('get')),
    tokenContainer.loadToken().then(done('load')),
    tokenContainer.setToken('C').then(done('set')),
    tokenContainer.getToken().then(done('get')),
  ]);
  expect(finished).toEqual([
    'set undefined',
    'get A',
    'load null',
    'save undefined',
    'get B',
    'load B',
    'set undefined',
    'get C',
  ]);
});

test('a failed write leaves the token in memory as it was and frees the lock', async () => {
  await tokenContainer.saveToken('old');
  failWrites();
  const writing = tokenContainer.saveToken('new');
  const reading = tokenContainer.getToken();
  await expect(writing).rejects.toThrow('storage is full');
  expect(await reading).toBe('old');
});

test('a renewed pair replaces only the session that asked for it', async () => {
  const renewed = { accessToken: 'access 2', refreshToken: 'refresh 2' };
  await tokenContainer.saveToken('access 1');
  await tokenContainer.saveRefreshToken('refresh 1');
  expect(await tokenContainer.replaceTokens('refresh 1', renewed)).toBe(true);
  expect(await tokenContainer.getToken()).toBe('access 2');
  expect(await tokenContainer.loadRefreshToken()).toBe('refresh 2');

  // The answer to an exchange arrives after the user has signed out.
  const late = { accessToken: 'access 3', refreshToken: 'refresh 3' };
  await tokenContainer.clearTokens();
  expect(await tokenContainer.replaceTokens('refresh 2', late)).toBe(false);
  expect(await tokenContainer.loadToken()).toBeNull();
  expect(await tokenContainer.loadRefreshToken()).toBeNull();
  expect(AuthStore.getState().tavioToken).toBeNull();
});
