/*
 * Checks the two calculations behind a reward's flight without rendering anything: which slot it
 * goes to, and where the card is seen at a given progress. The geometry test rebuilds the visible
 * box from the shift and scale, so it checks what the fan sees and not the single numbers.
 */
import { describe, expect, test } from 'vitest';
import type { AttendanceStage } from '@/domain/attendance';
import { findFlightTarget } from './findFlightTarget';
import { getCardMotion, getEndBox, getStartBox, GONE, LANDED } from './flightPath';

const stage = (name: string, number: number, collectionNo?: string): AttendanceStage => ({
  name,
  number,
  completed: false,
  reward: { collections: collectionNo ? [{ collectionNo }] : [] },
});

describe('The slot to which a reward flies', () => {
  // These four missions own the slots 101 to 104. '103D' names one of them, while '201D' lies
  // outside and 'Q1' isn't a number, so those two fall back to the mission's position.
  const stages = [
    stage('Class', 1, '103D'),
    stage('Photo Feed', 2, '201D'),
    stage('Room', 3),
    stage('Vote', 4, 'Q1'),
  ];
  test.each([
    ['is the one that the card names', 'Class', 103],
    ['is found by a name in another spelling', ' photo FEED ', 102],
    ['is the mission’s own when the card names a slot that doesn’t exist', 'Photo Feed', 102],
    ['is the mission’s own when it has no card', 'Room', 103],
    ['is the mission’s own when the card has no number', 'Vote', 104],
    ['doesn’t exist for an unknown mission', 'Shop', undefined],
    ['doesn’t exist without a mission', ' ', undefined],
  ])('%s', (_, name, slotNumber) => {
    expect(findFlightTarget(stages, name)?.slotNumber).toBe(slotNumber);
  });
});

test('a card grows no larger than 300 and leaves room beside it', () => {
  // 360 - 152 = 208 stays below the limit, and (360 - 208) / 2 = 76. 480 - 152 = 328 is cut to
  // 300, which leaves 90 at each side.
  expect(getStartBox({ width: 360, height: 740 })).toMatchObject({ left: 76, width: 208 });
  expect(getStartBox({ width: 480, height: 900 })).toMatchObject({ left: 90, width: 300 });
});

test('a card starts in the middle, lies exactly in its slot when it has landed, and is gone at last', () => {
  const start = getStartBox({ width: 360, height: 740 });
  const end = getEndBox({ pageX: 60, pageY: 400, width: 75, height: 116 });
  /** The box as it is seen: scaled about its middle, then moved. */
  const seenAt = (progress: number) => {
    const { translateX, translateY, scale, opacity } = getCardMotion(progress, start, end);
    const height = (start.width * 17) / 11;
    return {
      opacity,
      width: start.width * scale,
      left: start.left + translateX + (start.width * (1 - scale)) / 2,
      top: start.top + translateY + (height * (1 - scale)) / 2,
    };
  };
  const shown = seenAt(1);
  expect(shown).toEqual({ ...start, opacity: 1 });
  // The slot at 60, 400 with width 75 gives an end box at 61, 401 with width 74. The scale is 74 /
  // 208, so rounding calls for toBeCloseTo.
  const landed = seenAt(LANDED);
  expect(landed.opacity).toBe(1);
  expect(landed.left).toBeCloseTo(61);
  expect(landed.top).toBeCloseTo(401);
  expect(landed.width).toBeCloseTo(74);
  expect(seenAt(0).opacity).toBe(0);
  expect(seenAt(GONE).opacity).toBe(0);
});
