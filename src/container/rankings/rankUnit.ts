import type { TFunction } from 'i18next';
import { ActivityRankKind } from '@/domain/rankings';

interface Counted {
  kind: ActivityRankKind;
  /** Cards count that were bought, not those that are held. */
  isNewRank: boolean;
  /** The figure as it is written. */
  n: string;
}

/** What a place was given for: "12 Purchased". */
export function rankUnit(t: TFunction, { kind, isNewRank, n }: Counted): string {
  switch (kind) {
    case ActivityRankKind.Vossel:
      return isNewRank
        ? t('ACTIVITY_RANKING_ITEM_RANK_UNIT_PURCHASED_VOSSEL_COUNT', { n })
        : t('ACTIVITY_RANKING_ITEM_RANK_UNIT_OWNED_VOSSEL_COUNT', { n });
    case ActivityRankKind.Grid:
      return t('ACTIVITY_RANKING_ITEM_RANK_UNIT_COMPLETED_GRID_COUNT', { n });
    case ActivityRankKind.Solvane:
      return `${n} VUNO`;
  }
}

/** The same at greater length: "Vossels purchased: 12". */
export function rankUnitInDetail(t: TFunction, { kind, isNewRank, n }: Counted): string {
  switch (kind) {
    case ActivityRankKind.Vossel:
      return isNewRank
        ? t('ACTIVITY_RANKING_DETAIL_ITEM_RANK_UNIT_PURCHASED_VOSSEL_COUNT', { n })
        : t('ACTIVITY_RANKING_DETAIL_ITEM_RANK_UNIT_OWNED_VOSSEL_COUNT', { n });
    case ActivityRankKind.Grid:
      return t('ACTIVITY_RANKING_DETAIL_ITEM_RANK_UNIT_COMPLETED_GRID_COUNT', { n });
    case ActivityRankKind.Solvane:
      return t('ACTIVITY_RANKING_DETAIL_ITEM_RANK_UNIT_SOLVANE_VUNO_USAGE', { n });
  }
}
