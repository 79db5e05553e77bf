import { afterEach, expect, test, vi } from 'vitest';
import { AppLogger } from '@/core/logger';
import { mapWhole, withParts } from './wholeRecords';

interface Post {
  id: number;
  author: { name: string } | null;
}

afterEach(() => vi.restoreAllMocks());

test('a record without a part that its row needs is left out and logged once, however often it is drawn', () => {
  const log = vi.spyOn(AppLogger, 'error').mockImplementation(() => {});
  const posts: Post[] = [
    { id: 1, author: { name: 'Ilvane' } },
    { id: 2, author: null },
    { id: 3, author: { name: '' } },
  ];
  const draw = () => [
    mapWhole(posts, ({ author }) => author!.name),
    mapWhole(posts, (post) => withParts(post, 'author').id),
  ];
  expect([draw(), draw()]).toEqual(
    Array(2).fill([
      ['Ilvane', ''],
      [1, 3],
    ]),
  );
  expect(log).toHaveBeenCalledExactlyOnceWith(expect.any(String), expect.any(Error), posts[1]);
});
