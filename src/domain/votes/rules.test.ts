import { beforeAll, expect, test } from 'vitest';
import { initI18n } from '@/core/i18n';
import type { PollTimes } from './records';
import {
  formatSolvaneResultDate,
  getActiveSolvaneStatus,
  getOngoingPollIdx,
  getPollState,
  getSolvaneState,
  getSolvaneStateByOngoingPoll,
  getTimeStampInfoText,
  isOngoingPollActive,
  untilNextChange,
} from './rules';

beforeAll(initI18n);

/** Noon of a day in March, as the device's clock shows it. */
const noon = (day: number) => new Date(2026, 2, day, 12).getTime();
const iso = (time: number) => new Date(time).toISOString();
const poll = (start: number, end: number, reveal?: number): PollTimes => ({
  startDate: iso(noon(start)),
  endDate: iso(noon(end)),
  revealDate: reveal === undefined ? undefined : iso(noon(reveal)),
});

const first = poll(1, 3, 4);
const later = poll(6, 8, 9);
const unrevealed = poll(1, 3);
const end = first.endDate;

test.each<[string, number, PollTimes, PollTimes | undefined, string, string, string]>([
  [
    'before the start',
    noon(1) - 1,
    first,
    undefined,
    'upcoming',
    'upcoming',
    'Starts at 03.01 12:00',
  ],
  ['at the start', noon(1), first, undefined, 'ongoing', 'ongoing', end],
  ['before the end', noon(3) - 1, first, undefined, 'ongoing', 'ongoing', end],
  ['at the end', noon(3), first, undefined, 'aggregating', 'aggregating', 'Counting Polls'],
  ['at the reveal', noon(4), first, undefined, 'ended', 'ended', 'Closed Solvane'],
  [
    'at the reveal, with another poll to come',
    noon(4),
    first,
    later,
    'ended',
    'aggregating',
    'Counting Polls',
  ],
  [
    'at the end, without a reveal',
    noon(3),
    unrevealed,
    undefined,
    'ended',
    'aggregating',
    'Closed Solvane',
  ],
])('%s', (_, now, current, next, pollState, voteState, text) => {
  expect(getPollState(current, now)).toBe(pollState);
  expect(getSolvaneStateByOngoingPoll(current, next, now)).toBe(voteState);
  expect(getTimeStampInfoText(current, next, now)).toBe(text);
  expect(isOngoingPollActive(current, now)).toBe(pollState === 'ongoing');
});

test.each<[string, PollTimes[], number, number]>([
  ['without polls', [], noon(1), -1],
  ['before the first', [first, later], noon(1) - 1, 0],
  ['closed and not revealed', [first, later], noon(4) - 1, 0],
  ['revealed, the next one ahead', [first, later], noon(4), 1],
  ['open without a reveal date, the next one ahead', [unrevealed, later], noon(3) - 1, 0],
  ['closed without a reveal date', [unrevealed, later], noon(3), 1],
  ['both open', [poll(1, 8, 9), poll(2, 8, 9)], noon(2), 1],
])('the poll that a vote is at: %s', (_, polls, now, index) => {
  expect(getOngoingPollIdx({ polls }, now)).toBe(index);
});

test.each([
  [noon(1) - 1, 'upcoming', 'upcoming'],
  [noon(3) - 1, 'ongoing', 'ongoing'],
  [noon(3), 'aggregating', 'counting'],
  [noon(3) + 1, 'ended', 'past'],
])('at %i the whole period is %s', (now, state, status) => {
  const period = [first.startDate, first.endDate, {}, now] as const;
  expect(getSolvaneState(...period)).toBe(state);
  expect(getActiveSolvaneStatus(...period)).toBe(status);
});

test('a vote that ended without a result stays in the counting', () => {
  expect(getSolvaneState(first.startDate, first.endDate, undefined, noon(9))).toBe('aggregating');
});

test.each([
  ['2024-12-30T12:00:00', '2025-01-02T12:00:00', '24.12.30-01.02'],
  ['2024-03-01T09:00:00', '2024-03-01T21:00:00', '24.03.01'],
  ['2024-03-01T09:00:00', 'soon', '24.03.01-'],
])('from %s to %s reads %s', (start, close, text) => {
  expect(formatSolvaneResultDate(start, close)).toBe(text);
});

test('votes are read anew at the next change, within a day, and no more after the last', () => {
  const vote = {
    entireStartDate: first.startDate,
    entireEndDate: later.endDate,
    polls: [first, later],
  };
  expect(untilNextChange([vote], noon(4) - 5)).toBe(5);
  // The server's clock may be behind.
  expect(untilNextChange([vote], noon(4))).toBe(30_000);
  expect(untilNextChange([vote], noon(4) + 30_000)).toBe(24 * 60 * 60 * 1000);
  expect(untilNextChange([vote], noon(10))).toBe(false);
});
