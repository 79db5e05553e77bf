import { beforeEach, expect, test, vi } from 'vitest';
import { tokenContainer } from '@/core/tokens';
import { keyValue } from '@/platform/keyValue';
import { lastingList } from './lastingList';

const KEY = 'lasting.test';
const list = lastingList<{ id: number }>(KEY, ({ id }) => id !== undefined);
const add = (id: number) => list.change((all, owner) => [...all, { id, owner }]);

beforeEach(() => {
  vi.restoreAllMocks();
  localStorage.clear();
  vi.spyOn(tokenContainer, 'loadOwner').mockResolvedValue('fan');
});

test('a storage that fails for a moment costs nobody what they are owed', async () => {
  await add(1);
  vi.spyOn(keyValue, 'get').mockRejectedValueOnce(new Error('busy'));
  await expect(add(2)).rejects.toThrow('busy');
  await add(3);
  expect(await list.own()).toMatchObject([{ id: 1 }, { id: 3 }]);
});
