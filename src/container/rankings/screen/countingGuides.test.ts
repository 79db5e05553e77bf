/*
 * Checks for each listed ranking that its guide has the expected number of lines, and that each
 * key has a text of its own in every language of TEXT_SETS.
 */
import i18next from 'i18next';
import { beforeAll, expect, test } from 'vitest';
import { initI18n, TEXT_SETS } from '@/core/i18n';
import { ActivityRankKind } from '@/domain/rankings';
import { getRankingCountInfoBottomSheet } from './getRankingCountInfoBottomSheet';

const { Vossel, Grid, Solvane } = ActivityRankKind;

beforeAll(() => initI18n());

test.each([
  [{ rankKind: Vossel, isNewRank: true, artistCategory: 'B' }, 4],
  [{ rankKind: Vossel, isNewRank: false, artistCategory: 'A' }, 3],
  [{ rankKind: Vossel, isNewRank: false, artistCategory: 'B' }, 4],
  [{ rankKind: Grid, isNewRank: true, artistCategory: 'A' }, 3],
  [{ rankKind: Grid, isNewRank: true, artistCategory: 'B' }, 4],
  [{ rankKind: Solvane, isNewRank: true, artistCategory: 'A' }, 4],
] as const)('%o is explained in %i lines in every language', async (ranking, count) => {
  // Imported only here, so that it loads after beforeAll has set up i18next.
  const { RANKING_TEXTS } = await import('./rankingTexts');
  const { title, content } = getRankingCountInfoBottomSheet(ranking);
  expect(content).toHaveLength(count);
  for (const language of TEXT_SETS) {
    await i18next.changeLanguage(language);
    // With no fallback language, a missing text comes back as its key, which contains
    // RANKING_INFO.
    const texts = [title, ...content].map((key) =>
      i18next.t(key, { ns: RANKING_TEXTS, fallbackLng: [] }),
    );
    // Title and lines must all differ: four lines need five distinct texts.
    expect(new Set(texts).size).toBe(count + 1);
    expect(texts.join()).not.toContain('RANKING_INFO');
  }
});
