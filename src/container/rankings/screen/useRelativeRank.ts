/*
 * Turns three answers into texts for the fan's place and its two neighbours: the places nearby,
 * the lengths of the last rankings, and whether the new way of ranking applies. The places lead,
 * and their own kind selects both the unit and the matching length. Missing numbers travel as NaN
 * until the formatters turn them into "-".
 */
import { useTranslation } from 'react-i18next';
import { ordinalText } from '@/core/i18n';
import type { ActivityRankKind, RankingDto } from '@/domain/rankings';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { useGetIsNewRank } from '../data/useGetIsNewRank';
import { useGetLastRank } from '../data/useGetLastRank';
import { useGetNearRank } from '../data/useGetNearRank';
import { rankUnit, rankUnitInDetail } from '../rankUnit';

export interface ShownRanking {
  rankKind: ActivityRankKind;
  /** Left out, the whole group's ranking. That of votes knows no members. */
  memberId?: number;
}

export interface RankTexts {
  /** The place. */
  rankNumberString: string;
  /** What it was given for. */
  rankDataString: string;
}

/**
 * `Number.isInteger` is false for NaN and infinity, and for fractions too. A figure of 0.5
 * therefore shows as "-", while 0 shows as "0".
 */
const placeText = (rank: number) => (Number.isInteger(rank) ? ordinalText(rank) : '-');
const figureText = (value: number) =>
  Number.isInteger(value) ? formatNumbersOnlyWithComma(value) : '-';

const twoDecimals = { minimumFractionDigits: 2, maximumFractionDigits: 2 };
/**
 * 201 of 20,000 is 1.005 percent and comes out as "1.01". `toFixed(2)` would give "1.00", because
 * the stored number lies just below 1.005.
 */
const percentText = (value: number) =>
  Number.isFinite(value) ? value.toLocaleString('en-US', twoDecimals) : '-';

/** The fan's own place, and those just above and below. "-" stands for what isn't known. */
export function useRelativeRank({ rankKind, memberId }: ShownRanking) {
  const { t } = useTranslation();
  const { nearRank } = useGetNearRank({ kind: rankKind, memberId });
  const { isNewRank } = useGetIsNewRank();
  const { lastRank } = useGetLastRank({ memberId });
  const { season, nearPeople, kind } = nearRank;

  // A position that isn't among the places falls back to an empty object, whose defaults are NaN.
  // The first place in the ranking has nobody above, for example, and so gets "-" twice.
  const find = (position: RankingDto['relativePosition']) => {
    const place = nearPeople.find(({ relativePosition }) => relativePosition === position);
    const { rankNumber = NaN, rankData = NaN } = place ?? {};
    return { rankNumber, unit: { kind, isNewRank, n: figureText(rankData) } };
  };
  const textsOf = (position: 'above' | 'below'): RankTexts => {
    const { rankNumber, unit } = find(position);
    return {
      rankNumberString: t('ACTIVITY_RANKING_ITEM_RANK', { n: placeText(rankNumber) }),
      rankDataString: rankUnit(t, unit),
    };
  };

  const current = find('current');
  // Matched by the kind of the places, not by the one asked for, so rank and length belong to the
  // same ranking should the two differ. No match leaves NaN, and the percentage becomes "-".
  const { maxRank = NaN } = lastRank.find((last) => last.kind === kind) ?? {};
  const currentRank: RankTexts = {
    rankNumberString: t('ACTIVITY_RANKING_DETAIL_ITEM_RANK_TOP_PERCENTAGE', {
      n: placeText(current.rankNumber),
      percent: percentText((current.rankNumber * 100) / maxRank),
    }),
    rankDataString: rankUnitInDetail(t, current.unit),
  };
  return { season, aboveRank: textsOf('above'), currentRank, belowRank: textsOf('below') };
}
