import { QueryClient } from '@tanstack/react-query';
import { expect, test } from 'vitest';
import { QUERY_KEYS } from './queryKeys';

test('live data is refreshed together, the count of moments apart', async () => {
  const client = new QueryClient();
  const detail = QUERY_KEYS.liveSessions.detail({ liveSessionId: 7 });
  const momentsCount = QUERY_KEYS.liveSessions.momentsCount({ liveSessionId: 7 });
  client.setQueryData(detail, 1);
  client.setQueryData(momentsCount, 1);
  await client.invalidateQueries({ queryKey: QUERY_KEYS.liveRefreshGroup });
  expect(client.getQueryState(detail)?.isInvalidated).toBe(true);
  expect(client.getQueryState(momentsCount)?.isInvalidated).toBe(false);
});

test('a parameter record is one element of a key, except for the card filters', () => {
  const record = { artistId: 'vellora', skip: 0 };
  const { vosselSummaries, filters } = QUERY_KEYS.vossel;
  expect(vosselSummaries.list(record)).toEqual(['vossel', 'vossel-summaries', 'list', record]);
  expect(filters(record)).toEqual(['vossel', 'filters', 'vellora', 0]);
});
