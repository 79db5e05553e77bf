import type { PollChoice, PollInfo } from '@/domain/votes';
import type { AttendanceMissionParams, Id } from './common';

export interface TransactionResultParams {
  txType: 'Vossel' | 'Solvane';
  txResult: 'Success' | 'Fail' | 'Unknown';
  /** Both texts translated by the caller; a failure shows its own. */
  title?: string;
  description?: string;
}

export type VoteRoutes = {
  TransactionResultScreen: TransactionResultParams;
  VoteClosed: undefined;
  SolvaneOnboarding:
    (Omit<AttendanceMissionParams, 'isShowCoachMarks'> & { refreshHome?: () => void }) | undefined;
  SolvaneDescription: { solvaneId: Id };
  SolvaneResult: { solvaneId: Id; from: 'main' | 'list' };
  SolvanePollChooseOptionSingle: { solvaneId: Id; pollId: number };
  SolvanePollDecideVunoAmount: { pollChoice: PollChoice; pollInfo: PollInfo & { solvaneId: Id } };
  PastSolvaneScreen: undefined;
};
