import { expect, test } from 'vitest';
import { TavioArtistCategory } from '@/constants/enumerations';
import { getActivatedAttendanceResToAttendanceList } from './dailyAttendance';
import type { AttendanceDay } from './records';

const DAY = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString();

const listOf = (days: Partial<AttendanceDay>[], nowStageIndex = 0) =>
  getActivatedAttendanceResToAttendanceList({
    challenge: {
      id: 'attendance-check-ondrel',
      nowStageIndex,
      artist: { id: 'ondrel', category: TavioArtistCategory.B },
      stages: days.map((day, index) => ({
        name: `Day ${index}`,
        isActive: false,
        completed: false,
        ...day,
      })),
    },
  })!;

test('a day is done, open, ahead or missed, in this order', () => {
  const { stages } = listOf([
    { completed: true, isActive: true, startAt: inDays(1) },
    { isActive: true, startAt: inDays(1) },
    { startAt: inDays(1) },
    { startAt: inDays(-1) },
    { startAt: undefined },
    { startAt: 'soon' },
  ]);
  const statuses = stages.map(({ status }) => status);
  const missed = ['FAILED', 'FAILED', 'FAILED'];
  expect(statuses).toEqual(['COMPLETED', 'IN_PROGRESS', 'BEFORE_START', ...missed]);
});

test('a day shows its card, or one of its artist that is still closed', () => {
  const card = { collectionId: 'card', collectionThumbnail: 'small.webp', tokenId: 7, vosselNo: 3 };
  const { stages } = listOf([{ completed: true, claimedVossel: card }, { completed: true }, {}]);
  expect(stages.map(({ imageUrl }) => imageUrl.split('/').at(-1))).toEqual([
    'small.webp',
    '',
    'attendance_challenge_card_not_opened_B.png',
  ]);
  expect(stages[0]!.claimedVossel).toMatchObject({ tokenId: 7, thumbnailImage: 'small.webp' });
});

test.each([-1, 1])('without a day at index %i none is current', (nowStageIndex) => {
  const list = listOf([{ endAt: inDays(1) }], nowStageIndex);
  expect(list).toMatchObject({ nowStageIndex, nowStageEndAt: '' });
  expect(list.nowStage).toBeUndefined();
});
