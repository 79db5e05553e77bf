import i18next from 'i18next';
import { convertISO8601ToFormattedDate, formatDateString } from '@/utils/time/dateFormat';
import { SolvaneType, type PollTimes, type SolvaneDto } from './records';

// How votes read the clock. What is worked out together has to pass on one `now`, or a vote could
// close between two of its answers.

/** "aggregating": voting has closed, and the result isn't out yet. */
export type SolvaneState = 'upcoming' | 'ongoing' | 'ended' | 'aggregating';
export type SolvaneLabel = 'grand' | 'event' | 'default';

/** The states as analytics events name them. */
export const pollStateToEventStatusMap = {
  upcoming: 'upcoming',
  ongoing: 'ongoing',
  ended: 'past',
  aggregating: 'counting',
} as const;

/** A date that is missing or can't be read lies never ahead. */
const isAhead = (date: string | undefined, now: number) => Date.parse(date ?? '') > now;

export function getPollState(
  { startDate, endDate, revealDate }: PollTimes,
  now = Date.now(),
): SolvaneState {
  if (isAhead(startDate, now)) return 'upcoming';
  if (isAhead(endDate, now)) return 'ongoing';
  return isAhead(revealDate, now) ? 'aggregating' : 'ended';
}

export const isOngoingPollActive = (poll: PollTimes, now = Date.now()): boolean =>
  getPollState(poll, now) === 'ongoing';

/**
 * The poll that a vote is at, or -1 without polls. Once a poll has closed and told its result, the
 * vote is at the next one, though that may still be ahead.
 */
export function getOngoingPollIdx(
  { polls }: { polls: readonly PollTimes[] },
  now = Date.now(),
): number {
  const next = polls.findIndex(({ startDate }) => isAhead(startDate, now));
  if (next === -1) return polls.length - 1;
  const last = polls[next - 1];
  return !last || getPollState(last, now) === 'ended' ? next : next - 1;
}

/** The state of a vote that is at this poll. With another poll to come, it has not ended. */
export function getSolvaneStateByOngoingPoll(
  poll: PollTimes,
  next?: PollTimes,
  now = Date.now(),
): SolvaneState {
  const state = getPollState(poll, now);
  return state === 'ended' && (next || !poll.revealDate) ? 'aggregating' : state;
}

/** The state by the whole period, for votes without polls. */
export function getSolvaneState(
  entireStartDate: string,
  entireEndDate: string,
  result?: unknown,
  now = Date.now(),
): SolvaneState {
  if (isAhead(entireStartDate, now)) return 'upcoming';
  if (isAhead(entireEndDate, now)) return 'ongoing';
  return Date.parse(entireEndDate) < now && result ? 'ended' : 'aggregating';
}

export const getActiveSolvaneStatus = (...period: Parameters<typeof getSolvaneState>) =>
  pollStateToEventStatusMap[getSolvaneState(...period)];

/** What a card says about time: while the poll is open, its end, to count down to. */
export function getTimeStampInfoText(poll: PollTimes, next?: PollTimes, now = Date.now()): string {
  const state = getPollState(poll, now);
  if (state === 'upcoming') {
    const entireStartDate = formatDateString(new Date(poll.startDate));
    return i18next.t('SOLVANE_OPEN_SCHEDULE', { entireStartDate });
  }
  if (state === 'ongoing') return poll.endDate;
  return i18next.t(state === 'ended' && !next ? 'SOLVANE_END' : 'SOLVANE_AGGREGATING');
}

export function formatSolvaneType(type?: string): SolvaneLabel {
  if (type === SolvaneType.GRAND_SOLVANE) return 'grand';
  return type === SolvaneType.EVENT_SOLVANE ? 'event' : 'default';
}

/** "24.03.01-03.05", or one date when the vote begins and ends on the same day. */
export function formatSolvaneResultDate(entireStartDate: string, entireEndDate: string): string {
  const [start, end] = [entireStartDate, entireEndDate].map((date) =>
    convertISO8601ToFormattedDate(date, 'yy.MM.dd'),
  ) as [string, string];
  return start === end ? start : `${start}-${end.slice(3)}`;
}

const DAY_MS = 24 * 60 * 60 * 1000;
/** A phone's clock may be so far ahead of the server's, which then still gives its old answer. */
const CLOCKS_APART_MS = 30_000;

/**
 * How many milliseconds from now one of the votes opens, closes or tells a result, for reading them
 * anew; false when nothing lies ahead. A day at most, as timers can't wait for months. Each change counts
 * twice, the second time for the server's clock.
 */
export function untilNextChange(
  solvanes: readonly (Pick<SolvaneDto, 'entireStartDate' | 'entireEndDate'> & {
    polls: PollTimes[];
  })[],
  now = Date.now(),
): number | false {
  const ahead = solvanes
    .flatMap(({ entireStartDate, entireEndDate, polls }) => [
      entireStartDate,
      entireEndDate,
      ...polls.flatMap(({ startDate, endDate, revealDate }) => [startDate, endDate, revealDate]),
    ])
    .map((date) => Date.parse(date ?? '') - now)
    .flatMap((wait) => [wait, wait + CLOCKS_APART_MS])
    .filter((wait) => wait > 0);
  return ahead.length > 0 && Math.min(...ahead, DAY_MS);
}
