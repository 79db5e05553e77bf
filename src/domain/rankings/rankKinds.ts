import { RankingControllerGetRankNearPeopleKind as kinds } from '@/constants/serverEnumerations';
import type { ValueOf } from '@/utils/constantRecord';

/** What the fans of an artist are compared by, within a season. */
export const ActivityRankKind = {
  Vossel: kinds.hold_vossels_per_season,
  Grid: kinds.grid_per_season,
  Solvane: kinds.solvane_per_vuno_in_season,
} as const;
export type ActivityRankKind = ValueOf<typeof ActivityRankKind>;

/** In the order in which they are shown. */
export const ACTIVITY_RANK_KIND_VALUES: readonly ActivityRankKind[] =
  Object.values(ActivityRankKind);

/** The same in every language. */
export const ACTIVITY_RANK_KIND_TITLES: Readonly<Record<ActivityRankKind, string>> = {
  [ActivityRankKind.Vossel]: 'Vossel',
  [ActivityRankKind.Grid]: 'Grid',
  [ActivityRankKind.Solvane]: 'Solvane',
};

export const ACTIVITY_RANK_KIND_ANALYTICS_VALUES: Readonly<Record<ActivityRankKind, string>> = {
  [ActivityRankKind.Vossel]: 'vossel',
  [ActivityRankKind.Grid]: 'grid',
  [ActivityRankKind.Solvane]: 'solvane',
};

export const getActivityRankKindTitle = (kind: ActivityRankKind): string =>
  ACTIVITY_RANK_KIND_TITLES[kind] ?? kind;
