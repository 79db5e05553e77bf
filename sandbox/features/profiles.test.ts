// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { OwnedVosselStats, UserStatsDaily } from '@/domain/activity';
import type { VosselSummariesRes } from '@/domain/cards';
import type { TopRankDto } from '@/domain/rankings';
import type { SearchUserRes } from '@/domain/user';
import { startSandbox } from '../server';

let server: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  // Port 0 has the system choose a free port, so the tests build every address from server.url and
  // need no fixed number.
  server = await startSandbox({ port: 0, webBuild: '' });
});
afterAll(() => server.close());

const ask = (path: string, params: Record<string, string | number>) => {
  const { USER_ACCESS_TOKEN: token } = server.browserStart('fan@tavio.test').credentials!;
  const query = new URLSearchParams(
    Object.entries(params).map(([name, value]) => [name, `${value}`]),
  );
  return fetch(`${server.url}/bff/${path}?${query}`, {
    headers: { authorization: `Bearer ${token}` },
  });
};
/**
 * Parses the body without looking at the status; Body is the caller's word for the shape and is
 * not checked at run time.
 */
const read = async <Body>(...request: Parameters<typeof ask>): Promise<Body> =>
  (await ask(...request)).json();

test('what somebody hides is refused to others, and the rest is told', async () => {
  const times = { fromTimestamp: '2026-01-01T00:00:00Z', toTimestamp: '2030-01-01T00:00:00Z' };
  const statusesFor = async (nickname: string, artistId: string) => {
    const { results } = await read<SearchUserRes>('v3/users/search', { nickname });
    const whose = { artistId, userId: results[0]!.id };
    // Promise.all keeps the order of the requests whatever order the answers arrive in, so each
    // position in the expected lists below stands for one route.
    const answers = await Promise.all([
      ask('v3/activities/history', { ...whose, ...times }),
      ask('v3/vossel-summary/favorites', whose),
      ask('v3/user-stats-daily', whose),
      ask('v3/channels', whose),
      ask('v3/rank/near-people', { ...whose, kind: 'grid_per_season' }),
      ask('v4/activities/my-vossels', { ...whose, kind: 'member' }),
    ]);
    return answers.map(({ status }) => status);
  };
  expect(await statusesFor('paperwhale', 'vellora')).toEqual([200, 200, 200, 200, 200, 200]);
  expect(await statusesFor('mosslamp', 'vellora')).toEqual([403, 403, 403, 403, 403, 403]);
  // The single 200 is the history, which shows that it can stay open while the other five are
  // refused.
  expect(await statusesFor('VelvetRadio', 'ondrel')).toEqual([200, 403, 403, 403, 403, 403]);
});

test('a fan’s cards are as many in the statistics as in their collection', async () => {
  const artistId = 'vellora';
  // The sum below covers just the collections on this page, so the page has to hold all that the
  // fan owns.
  const { collections } = await read<VosselSummariesRes>('v3/vossel-summaries', {
    artistId,
    size: 100,
  });
  const owned = collections.reduce((sum, { count }) => sum + count, 0);
  const { vosselCount } = await read<UserStatsDaily>('v3/user-stats-daily', { artistId });
  expect(vosselCount).toBe(owned);
  for (const kind of ['member', 'season', 'class', 'on_offline']) {
    const stats = await read<OwnedVosselStats>('v4/activities/my-vossels', { artistId, kind });
    // The total and the sum of the groups are checked apart: a card left out of its group, or put
    // in two, would change the sum alone.
    expect(stats.totalCount).toBe(owned);
    expect(stats.result.reduce((sum, { count }) => sum + count, 0)).toBe(owned);
  }
});

test('those who have done as much share a place, and the next place comes after them all', async () => {
  const { rankItems } = await read<TopRankDto>('v3/rank/top', {
    artistId: 'vellora',
    kind: 'grid_per_season',
  });
  // Two fans share place 2 with a value of 2, so the next place is 4, one more than the three fans
  // ahead of it.
  expect(rankItems.map(({ rankNumber, rankData }) => [rankNumber, rankData])).toEqual([
    [1, 3],
    [2, 2],
    [2, 2],
    [4, 1],
    [4, 1],
  ]);
});
