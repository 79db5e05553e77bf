import type {
  Poll,
  PollChoice,
  PollContent,
  PollDetail,
  SolvaneDto,
  SolvaneResult,
  VoteResult,
} from './records';
import type { SolvaneLabel, SolvaneState } from './rules';

type SolvaneId = SolvaneDto['id'];

/** A card of the vote tab. */
export interface SolvaneListItem {
  solvaneId: SolvaneId;
  imageUrl: string;
  mainTitleText: string;
  /** While `isActive`, the end of the open poll, for a countdown; else a text to show. */
  timeStampInfoText: string;
  isActive: boolean;
  labelType: SolvaneLabel;
  pollsLength: number;
  ongoingPollIdx: number;
  entireStartDate: string;
  entireEndDate: string;
}

export interface PastSolvaneListItem {
  solvaneId: SolvaneId;
  imageUrl: string;
  solvaneTitleText: string;
  /** None when the vote ended without a result. */
  solvaneUsedVuno?: number;
  solvaneType: SolvaneLabel;
  entireStartDate: string;
  entireEndDate: string;
}

export interface SolvaneList {
  ongoingSolvanes: SolvaneListItem[];
  upcomingSolvanes: SolvaneListItem[];
  pastSolvanes: PastSolvaneListItem[];
}

export interface SolvaneInfo extends SolvaneResult {
  imgUrl: string;
  title: string;
  subText: string;
  labelType: SolvaneLabel;
  state: SolvaneState;
  pollType: string;
  /** -1 without polls, as is the id. */
  ongoingPollIdx: number;
  ongoingPollId: number;
  /** As in `SolvaneListItem`. */
  timeStampInfoText: string;
  isActive: boolean;
  /** The whole period, such as "24.03.01-03.05". */
  solvaneDate: string;
  polls: (Pick<Poll, 'id' | 'title'> & { result: { voteResults: VoteResult[] } })[];
  leaderboard: { rank: number; totalVunoUsed: number; nickname: string; userId: number }[];
  result: SolvaneResult;
}

export interface UpcomingPoll {
  imageUrl: string;
  stateLabelText: string;
  mainTitleText: string;
  subInfoText: string;
  pollIdx: number;
}

export interface PastPoll {
  pollIdx: number;
  stateLabelText: string;
  /** One for each slot, or for the one choice that won. None when a combination has no result. */
  detailsList?: {
    imageUrl: string;
    slotTitle: string;
    slotChoice: string;
    mainTitleText: string;
    subInfoText: string;
  }[];
}

export interface PollInfo extends Omit<
  PollDetail,
  'id' | 'title' | 'choices' | 'pollViewMetadata'
> {
  pollId: number;
  pollName: string;
}

/** What the page for choosing shows. */
export interface PollModel {
  mainContentInfo: PollContent;
  pollChoices: PollChoice[];
  /** What to show while the choice at the same place is chosen. */
  selectedContent: PollContent[];
  pollInfo: PollInfo;
}
