/*
 * Chooses which text keys explain how a ranking is counted. It returns keys only; CountingGuide
 * translates them.
 */
import { TavioArtistCategory } from '@/constants/enumerations';
import { ActivityRankKind } from '@/domain/rankings';

interface CountedRanking {
  rankKind: ActivityRankKind;
  /** Cards count that were bought, not those that are held. */
  isNewRank: boolean;
  artistCategory?: TavioArtistCategory;
}

interface CountingGuideKeys {
  title: string;
  content: string[];
}

const VOSSEL = 'ACTIVITY_RANKING_DETAIL_VOSSEL_RANKING_INFO';
const GRID = 'ACTIVITY_RANKING_DETAIL_GRID_RANKING_INFO';
const SOLVANE = 'ACTIVITY_RANKING_DETAIL_SOLVANE_RANKING_INFO';

/** The keys of the texts that say how a ranking is counted. */
export function getRankingCountInfoBottomSheet({
  rankKind,
  isNewRank,
  artistCategory,
}: CountedRanking): CountingGuideKeys {
  // Only these artists have units.
  const hasUnits = artistCategory === TavioArtistCategory.B;
  // Builds full keys from short endings: VOSSEL with '3' gives
  // ACTIVITY_RANKING_DETAIL_VOSSEL_RANKING_INFO_DESC_3.
  const guide = (prefix: string, lines: string[]) => ({
    title: `${prefix}_TITLE`,
    content: lines.map((line) => `${prefix}_DESC_${line}`),
  });

  switch (rankKind) {
    case ActivityRankKind.Vossel:
      // Line '3' serves both ways of counting. Held cards give three lines, or four for an artist
      // with units; bought cards give four whatever the category.
      return isNewRank
        ? guide(VOSSEL, ['1', '2', '3', '4'])
        : guide(VOSSEL, [
            '1_OLD_SEASON',
            '2_OLD_SEASON',
            '3',
            ...(hasUnits ? ['OLD_SEASON_UNIT'] : []),
          ]);
    case ActivityRankKind.Grid:
      return guide(GRID, ['1', '2', '3', ...(hasUnits ? ['UNIT'] : [])]);
    case ActivityRankKind.Solvane:
      return guide(SOLVANE, ['1', '2', '3', '4']);
    // A kind unknown to this switch gets an empty guide, not undefined, so the caller can still
    // map over content.
    default:
      return { title: '', content: [] };
  }
}
