import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SolvaneTransactionStore } from '@/stores';

export type VoteNavigation = Pick<MainScreenProps<'VoteClosed'>['navigation'], 'popToTop'>;

/** Back to the app's tabs, where the votes are read anew. */
export function leaveVote(navigation: VoteNavigation) {
  SolvaneTransactionStore.getState().setRefreshSolvaneHome(true);
  navigation.popToTop();
}
