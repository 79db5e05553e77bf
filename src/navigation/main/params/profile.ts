import type { Id } from './common';

export type ProfileRoutes = {
  RankingScreen:
    | { rankKind?: 'hold_vossels_per_season' | 'grid_per_season' | 'solvane_per_vuno_in_season' }
    | undefined;
  MyBadgeScreen: undefined;
  MyBadgeDetailScreen: { id: Id };
  /** Without `userId` the signed-in user's. */
  ActivityHistoryScreen: { userId?: number } | undefined;
  MyVosselScreen: undefined;
  EditUserProfileScreen: undefined;
  EditIntroductionScreen: undefined;
  SearchProfileScreen: undefined;
  OtherUserProfileScreen: { userId: number };
};
