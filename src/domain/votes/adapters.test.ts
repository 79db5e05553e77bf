import { beforeAll, expect, test } from 'vitest';
import { initI18n } from '@/core/i18n';
import { pollDetailAdapter } from './pollDetailAdapter';
import type { Poll, SolvaneDto, VoteResult } from './records';
import { solvaneByIdAdapter } from './solvaneByIdAdapter';
import { solvaneListAdapter } from './solvaneListAdapter';

beforeAll(initI18n);

const HOUR = 60 * 60 * 1000;
const now = new Date(2026, 2, 8, 12).getTime();
const inHours = (hours: number) => new Date(now + hours * HOUR).toISOString();

const poll = (id: number, hours: [number, number, number], voteResults?: VoteResult[]): Poll => ({
  id,
  title: `Poll ${id}`,
  imageUrl: '',
  type: 'combination-poll',
  startDate: inHours(hours[0]),
  endDate: inHours(hours[1]),
  revealDate: inHours(hours[2]),
  indexInSolvane: id,
  result: voteResults && { voteResults },
});

const vote = (more: Partial<SolvaneDto>): SolvaneDto => ({
  id: 1,
  title: 'A vote',
  description: '',
  type: 'solvane',
  pollType: 'combination-poll',
  bannerImageUrl: '',
  entireStartDate: inHours(-10),
  entireEndDate: inHours(10),
  body: [],
  polls: [],
  ...more,
});

const slot = (vunoUsed: number) => ({
  slotName: 'Vocals',
  slotChoiceName: 'Ilvane',
  slotChoiceCardImageUrl: '',
  vunoUsed,
});

test('a vote has a page without a description, and with a poll whose results are still to come', () => {
  const ended = { ...poll(0, [-9, -8, -7]), result: {} as Poll['result'] };
  const solvane = vote({ description: null as never, polls: [ended] });
  const { solvaneInfo, pastPollsList } = solvaneByIdAdapter({ solvane }, now);
  expect(solvaneInfo.subText).toBe('');
  expect(pastPollsList).toMatchObject([{ detailsList: undefined }]);
});

test('a vote without polls has a card and a page', () => {
  const list = solvaneListAdapter({ upcoming: [], ongoing: [vote({})], past: [vote({})] }, now);
  const nothing = { timeStampInfoText: 'not determined', isActive: false };
  expect(list.ongoingSolvanes).toMatchObject([{ ...nothing, pollsLength: 0, ongoingPollIdx: 0 }]);
  expect(list.pastSolvanes[0]!.solvaneUsedVuno).toBeUndefined();
  expect(solvaneByIdAdapter({ solvane: vote({}) }, now).solvaneInfo).toMatchObject({
    ...nothing,
    ongoingPollIdx: -1,
    ongoingPollId: -1,
    state: 'ongoing',
    totalVunoUsed: 0,
    resultTitle: '',
    leaderboard: [],
  });
});

test('a vote that has opened by the device’s clock counts down, though the server announces it', () => {
  const polls = [poll(1, [-1, 5, 6])];
  const { upcomingSolvanes } = solvaneListAdapter(
    { upcoming: [vote({ polls })], ongoing: [], past: [] },
    now,
  );
  expect(upcomingSolvanes).toMatchObject([{ isActive: true, timeStampInfoText: inHours(5) }]);
});

test('the polls of a combination are told by their states, those of a single vote not at all', () => {
  const winners = [{ rank: 1, votedSlots: [slot(12_345), slot(9_999)] }];
  const polls = [
    poll(1, [-9, -8, -7], winners),
    poll(2, [-9, -8, -7]),
    poll(3, [-6, -1, 1]),
    poll(4, [-2, 2, 3]),
    poll(5, [4, 5, 6]),
  ];
  const combination = solvaneByIdAdapter({ solvane: vote({ polls }) }, now);
  expect(combination.upcomingPollsList).toMatchObject([
    { pollIdx: 5, stateLabelText: 'Soon', subInfoText: '03.08 16:00' },
  ]);
  expect(combination.pastPollsList).toMatchObject([
    { pollIdx: 1, detailsList: [{ mainTitleText: '12k VUNO' }, { mainTitleText: '9,999 VUNO' }] },
    { pollIdx: 2, detailsList: undefined },
  ]);
  expect(combination.ongoingPollEndTime).toBe(inHours(-1));

  const single = solvaneByIdAdapter({ solvane: vote({ polls, pollType: 'single-poll' }) }, now);
  expect([...single.upcomingPollsList, ...single.pastPollsList]).toEqual([]);
  expect(single.ongoingPollEndTime).toBeUndefined();
});

test('a poll without choices or contents has empty texts', () => {
  const pollDetail = { id: 7, pollIdOnChain: 2, title: 'Who?', endDate: '', indexInSolvane: 1 };
  expect(pollDetailAdapter({ pollDetail })).toEqual({
    mainContentInfo: { title: '', imageUrl: '', description: '' },
    pollChoices: [],
    selectedContent: [],
    pollInfo: { pollId: 7, pollName: 'Who?', pollIdOnChain: 2, endDate: '', indexInSolvane: 1 },
  });
});
