import i18next from 'i18next';
import { formatBigNumbers } from '@/utils/numberFormat';
import { formatDateString } from '@/utils/time/dateFormat';
import { mapWhole } from '../wholeRecords';
import type { PastPoll, SolvaneInfo, UpcomingPoll } from './models';
import { PollType, type Poll, type SolvaneDto, type VotedSlot } from './records';
import {
  formatSolvaneResultDate,
  formatSolvaneType,
  getOngoingPollIdx,
  getPollState,
  getSolvaneState,
  getSolvaneStateByOngoingPoll,
} from './rules';
import { timeStampOf } from './solvaneListAdapter';

/** One vote with everything that its own page and its results show. */
export function solvaneByIdAdapter({ solvane }: { solvane: SolvaneDto }, now = Date.now()) {
  const { polls, pollType } = solvane;
  // A vote for one choice tells of its polls on its results page only.
  const shown = pollType === PollType.SINGLE ? [] : polls;
  const inState = (...states: ReturnType<typeof getPollState>[]) =>
    shown.filter((poll) => states.includes(getPollState(poll, now)));
  return {
    solvaneInfo: infoOf(solvane, now),
    body: solvane.body ?? [],
    pollsLength: polls.length,
    upcomingPollsList: inState('upcoming').map(toUpcomingPoll),
    pastPollsList: inState('ended').map(toPastPoll),
    ongoingPollEndTime: inState('ongoing', 'aggregating')[0]?.endDate,
  };
}

function infoOf(solvane: SolvaneDto, now: number): SolvaneInfo {
  const { polls, entireStartDate, entireEndDate } = solvane;
  const ongoingPollIdx = getOngoingPollIdx(solvane, now);
  const poll = polls[ongoingPollIdx];
  const result = solvane.result ?? { totalVunoUsed: 0, resultImageUrl: '', resultTitle: '' };
  return {
    imgUrl: solvane.bannerImageUrl,
    title: solvane.title,
    subText: solvane.description ?? '',
    labelType: formatSolvaneType(solvane.type),
    pollType: solvane.pollType,
    state: poll
      ? getSolvaneStateByOngoingPoll(poll, polls[ongoingPollIdx + 1], now)
      : getSolvaneState(entireStartDate, entireEndDate, solvane.result, now),
    ongoingPollIdx,
    ongoingPollId: poll?.id ?? -1,
    ...timeStampOf(solvane, now),
    solvaneDate: formatSolvaneResultDate(entireStartDate, entireEndDate),
    ...result,
    totalVunoUsed: result.totalVunoUsed ?? 0,
    result,
    polls: polls.map(({ id, title, result }) => ({
      id,
      title,
      result: { voteResults: result?.voteResults ?? [] },
    })),
    leaderboard: mapWhole(solvane.leaderboard?.userRanking, ({ rank, totalVunoUsed, user }) => ({
      rank,
      totalVunoUsed: totalVunoUsed ?? 0,
      nickname: user.nickname,
      userId: user.userId,
    })),
  };
}

const toUpcomingPoll = (poll: Poll): UpcomingPoll => ({
  imageUrl: poll.imageUrl,
  stateLabelText: i18next.t('SOLVANE_UPCOMING_VOTE_SIMPLE'),
  mainTitleText: poll.title,
  subInfoText: formatDateString(new Date(poll.startDate)),
  pollIdx: poll.indexInSolvane,
});

const amountOf = (vuno: number) => `${formatBigNumbers(vuno)} VUNO`;

/** A slot of a combination, and what was chosen for it. */
export const slotDetails = (slot: VotedSlot) => ({
  imageUrl: slot.slotChoiceCardImageUrl,
  slotTitle: slot.slotName,
  slotChoice: slot.slotChoiceName,
  mainTitleText: amountOf(slot.vunoUsed),
  subInfoText: '',
});

function toPastPoll({ type, result, indexInSolvane }: Poll): PastPoll {
  const winner = result?.voteResults?.[0];
  const choice = winner?.votedChoice;
  return {
    pollIdx: indexInSolvane,
    stateLabelText: i18next.t('SOLVANE_END_SIMPLE'),
    detailsList:
      type === PollType.COMBINATION
        ? winner?.votedSlots?.map(slotDetails)
        : [
            {
              imageUrl: choice?.choiceImageUrl ?? '',
              slotTitle: '',
              slotChoice: choice?.choiceName ?? '',
              mainTitleText: amountOf(choice?.vunoUsed ?? 0),
              subInfoText: '',
            },
          ],
  };
}
