import { expect, test } from 'vitest';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { removeFromMimoraLists } from '.';

test('a post that is gone leaves every list, whosever it is', () => {
  const cache = getQueryClient();
  const ofArtist = { artistId: 'vellora', fromPostId: 7, fromArchiveNo: undefined };
  const { list, owned, archived, top, detail } = QUERY_KEYS.mimoras;
  const posts = [{ id: 7 }, { id: 8 }];
  const entries = posts.map((post) => ({ post }));
  const pagesOf = (page: unknown[]) => ({ pages: [page, []], pageParams: [undefined, 8] });
  const filtered = [...list(ofArtist), { filter: 'OLDEST' }];

  cache.setQueryData(filtered, pagesOf(posts));
  cache.setQueryData(owned(ofArtist), pagesOf(posts));
  cache.setQueryData(archived(ofArtist), pagesOf(entries));
  cache.setQueryData(top(ofArtist), entries);
  cache.setQueryData(detail({ postId: 8 }), posts[1]);
  removeFromMimoraLists(7);

  expect(cache.getQueryData(filtered)).toEqual(pagesOf([{ id: 8 }]));
  expect(cache.getQueryData(owned(ofArtist))).toEqual(pagesOf([{ id: 8 }]));
  expect(cache.getQueryData(archived(ofArtist))).toEqual(pagesOf([{ post: { id: 8 } }]));
  expect(cache.getQueryData(top(ofArtist))).toEqual([{ post: { id: 8 } }]);
  expect(cache.getQueryData(detail({ postId: 8 }))).toEqual({ id: 8 });
});
