import type { PastSolvaneListItem, SolvaneList, SolvaneListItem } from './models';
import type { SolvaneDto, SolvanesRes } from './records';
import {
  formatSolvaneType,
  getOngoingPollIdx,
  getTimeStampInfoText,
  isOngoingPollActive,
} from './rules';

/** What a vote says about time, at the poll that it has come to. */
export function timeStampOf({ polls }: Pick<SolvaneDto, 'polls'>, now: number) {
  const index = getOngoingPollIdx({ polls }, now);
  const poll = polls[index];
  return {
    timeStampInfoText: poll ? getTimeStampInfoText(poll, polls[index + 1], now) : 'not determined',
    isActive: poll !== undefined && isOngoingPollActive(poll, now),
  };
}

/** The votes of an artist, as the vote tab shows them. */
export function solvaneListAdapter(
  { upcoming, ongoing, past }: SolvanesRes,
  now = Date.now(),
): SolvaneList {
  const toCard = (solvane: SolvaneDto): SolvaneListItem => ({
    solvaneId: solvane.id,
    imageUrl: solvane.bannerImageUrl,
    mainTitleText: solvane.title,
    // Announced votes too: by the device's clock, one may have opened already.
    ...timeStampOf(solvane, now),
    labelType: formatSolvaneType(solvane.type),
    pollsLength: solvane.polls.length,
    ongoingPollIdx: Math.max(0, getOngoingPollIdx(solvane, now)),
    entireStartDate: solvane.entireStartDate,
    entireEndDate: solvane.entireEndDate,
  });
  return {
    ongoingSolvanes: ongoing.map(toCard),
    upcomingSolvanes: upcoming.map(toCard),
    pastSolvanes: past.map(toPastItem),
  };
}

const toPastItem = (solvane: SolvaneDto): PastSolvaneListItem => ({
  solvaneId: solvane.id,
  imageUrl: solvane.bannerImageUrl,
  solvaneTitleText: solvane.title,
  solvaneUsedVuno: solvane.result?.totalVunoUsed,
  solvaneType: formatSolvaneType(solvane.type),
  entireStartDate: solvane.entireStartDate,
  entireEndDate: solvane.entireEndDate,
});
