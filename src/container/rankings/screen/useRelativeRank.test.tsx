/*
 * Checks the texts of `useRelativeRank` against prepared answers, without asking a server. Texts
 * and the current artist are set up first, then each case puts three answers into the shared query
 * cache and renders the hook inside a provider of that same client. The hook finds the answers
 * only if they lie under the keys it builds itself.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { initI18n } from '@/core/i18n';
import { artistQuery, getQueryClient } from '@/data';
import { ActivityRankKind, type RankingDto } from '@/domain/rankings';
import { ArtistStore } from '@/stores';
import { isNewRankQuery } from '../data/useGetIsNewRank';
import { lastRankQuery } from '../data/useGetLastRank';
import { nearRankQuery } from '../data/useGetNearRank';
import { useRelativeRank } from './useRelativeRank';

const { Vossel, Grid, Solvane } = ActivityRankKind;
const artistId = 'vellora';

beforeAll(async () => {
  await initI18n();
  ArtistStore.setState({ currentArtistInfo: { id: artistId } as never });
});

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>{children}</QueryClientProvider>
);

/**
 * Builds one neighbouring place. The count and the user are mere filling here, as the hook reads
 * only position, rank and figure.
 */
const at = (
  relativePosition: RankingDto['relativePosition'],
  rankNumber: number,
  rankData: number,
) => ({ relativePosition, rankNumber, rankData, nearPeopleCount: 1, representUser: {} });

// Each case gives a name, the ranking's settings and the places near the fan, then the expected
// pairs of place and figure for above, current and below. Second of three gives 2 * 100 / 3, shown
// as 66.67. A length of 0 makes the division infinite and a place of NaN keeps it NaN, so both
// show "-" for the percentage.
test.each([
  [
    'with somebody on either side',
    { kind: Vossel, isNewRank: true, maxRank: 3 },
    [at('above', 1, 1234), at('current', 2, 12), at('below', 3, 1)],
    ['1st place', '1,234 Purchased'],
    ['2nd (Top 66.67%)', 'Vossels purchased: 12'],
    ['3rd place', '1 Purchased'],
  ],
  [
    'in the last place',
    { kind: Vossel, isNewRank: false, maxRank: 1234 },
    [at('above', 1233, 2), at('current', 1234, 1)],
    ['1,233rd place', '2 Vossel Owned'],
    ['1,234th (Top 100.00%)', 'Number of Vossels owned: 1'],
    ['- place', '- Vossel Owned'],
  ],
  [
    'halfway between two percentages',
    { kind: Grid, isNewRank: true, maxRank: 20_000 },
    [at('current', 201, 5)],
    ['- place', '- Grid Completed'],
    ['201st (Top 1.01%)', 'Number of Grids completed: 5'],
    ['- place', '- Grid Completed'],
  ],
  [
    'with a part of a token, in a ranking of unknown length',
    { kind: Solvane, isNewRank: true, maxRank: 0 },
    [at('current', 1, 0.5), at('below', 2, 0)],
    ['- place', '- VUNO'],
    ['1st (Top -%)', 'VUNO Usage: - VUNO'],
    ['2nd place', '0 VUNO'],
  ],
  [
    'without a place',
    { kind: Grid, isNewRank: true, maxRank: 9 },
    [at('above', 9, 1), at('current', NaN, 0)],
    ['9th place', '1 Grid Completed'],
    ['- (Top -%)', 'Number of Grids completed: 0'],
    ['- place', '- Grid Completed'],
  ],
])('a fan %s', (_, { kind, isNewRank, maxRank }, nearPeople, above, current, below) => {
  const answers = [
    [nearRankQuery({ kind }), { kind, season: 'Mirage01', nearPeople }],
    [lastRankQuery(), [{ kind, rangeTo: '', maxRank }]],
    [isNewRankQuery, isNewRank],
  ] as const;
  // The artist id has to be the one put into the store above, since it is part of what the key is
  // built from. The answers of an earlier case are overwritten where the keys are equal.
  for (const [query, answer] of answers) {
    getQueryClient().setQueryData(artistQuery(query as never, artistId).queryKey, answer as never);
  }
  const { result } = renderHook(() => useRelativeRank({ rankKind: kind }), { wrapper });
  const { aboveRank, currentRank, belowRank } = result.current;
  // `Object.values` follows the order in which the hook writes its fields, so the place must stay
  // before the figure in each result.
  expect([aboveRank, currentRank, belowRank].map(Object.values)).toEqual([above, current, below]);
});
