import { init } from 'i18next';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import {
  convertISO8601ToFormattedDate,
  convertISO8601ToLiveSessionFormattedString,
  convertISO8601ToNewsFeedFormattedString,
  formatDuration,
  formatShopOpenDate,
  formatStringDate,
  getActivityHistoryDateRange,
  getTimeGapFull,
} from './index';

const NOW = new Date('2024-03-20T03:00:00Z');
const secondsAgo = (seconds: number) => new Date(NOW.getTime() - seconds * 1000).toISOString();
const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;
const WEEK = 7 * DAY;

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Seoul');
  vi.useFakeTimers({ now: NOW });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  [-5, '0 secs ago'],
  [1, '1 sec ago'],
  [59, '59 secs ago'],
  [MINUTE, '1 min ago'],
  [HOUR, '60 mins ago'],
  [HOUR + 1, '1 hour ago'],
  [DAY, '24 hours ago'],
  [DAY + 1, '1 day ago'],
  [WEEK, '7 days ago'],
  [WEEK + 1, 'Mar 13'],
  [100 * DAY, 'Dec 11, 2023'],
])('a post that is %d s old: %s', (seconds, text) => {
  expect(convertISO8601ToNewsFeedFormattedString(secondsAgo(seconds))).toBe(text);
});

describe('the age of a live session', () => {
  beforeEach(async () => {
    await init({
      showSupportNotice: false,
      lng: 'ko',
      resources: {
        ko: {
          translation: {
            JUST_NOW: '방금',
            MINUTE_AGO: '{{m}}분 전',
            STARTED_DAYS_AGO: '{{d}}일 전 시작',
            ENDED_HOURS_AGO: '{{h}}시간 전 종료',
            ENDED_DATE: '{{y}}.{{m}}.{{d}} 종료',
          },
        },
      },
    });
  });

  test.each([
    [-5, undefined, '방금'],
    [59, undefined, '방금'],
    [HOUR - 1, undefined, '59분 전'],
    [WEEK - 1, 'start', '6일 전 시작'],
    [2 * HOUR, 'end', '2시간 전 종료'],
    [15 * DAY, undefined, '2024.03.05'],
    [15 * DAY, 'end', '2024.03.05 종료'],
  ] as const)('%d s, kind %s: %s', (seconds, kind, text) => {
    expect(convertISO8601ToLiveSessionFormattedString(secondsAgo(seconds), kind)).toBe(text);
  });
});

test.each([
  ['2024-03-04T15:05:00Z', 'yyyy.MM.dd HH:mm', '2024.03.05 00:05'],
  ['2024-03-05T00:05:00+09:00', 'M/d', '3/5'],
  ['2024-03-05', 'yy.MM.dd', '24.03.05'],
  ['2024-03-05', 'yyyy quarter', ''],
  ['2024-13-05T00:00:00Z', 'yyyy', ''],
  ['5', 'yyyy', ''],
  [undefined, 'yyyy', ''],
])('the time %s in the pattern "%s" is "%s"', (time, pattern, text) => {
  expect(convertISO8601ToFormattedDate(time, pattern)).toBe(text);
});

test('short dates', () => {
  expect(formatStringDate('2024-03-05T00:00:00Z')).toBe('24.03.05');
  expect(formatStringDate('2024-03-05T00:00:00Z', true)).toBe('2024.03.05');
  expect(formatStringDate('2005-03-05T00:00:00Z')).toBe('5.03.05');
  expect(formatShopOpenDate(new Date(2024, 0, 3, 9, 5))).toBe('01.03 09:05 Open');
});

test.each([
  [5, '0:05'],
  [754, '12:34'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
])('a length of %d s is shown as %s', (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text);
});

test.each([
  [30, { d: 0, h: 0, m: 1 }],
  [HOUR, { d: 0, h: 1, m: 1 }],
  [2 * DAY + 3 * HOUR + 4 * MINUTE + 5, { d: 2, h: 3, m: 5 }],
  [-60, { d: 0, h: 0, m: 0 }],
  [-61, { d: -1, h: -1, m: -1 }],
])('%d s ahead are %o', (seconds, gap) => {
  expect(getTimeGapFull(secondsAgo(-seconds))).toEqual(gap);
});

test.each([
  [undefined, '2024-02-29T15:00:00.000Z', '2024-03-20T03:00:00.000Z'],
  [{ year: '2024', month: '' }, '2024-02-29T15:00:00.000Z', '2024-03-20T03:00:00.000Z'],
  [{ year: '2024', month: 'Mar' }, '2024-02-29T15:00:00.000Z', '2024-03-20T14:59:59.999Z'],
  [{ year: '2024', month: '02' }, '2024-01-31T15:00:00.000Z', '2024-02-29T14:59:59.999Z'],
  [{ year: '2023', month: 'Dec' }, '2023-11-30T15:00:00.000Z', '2023-12-31T14:59:59.999Z'],
])('the month %o begins at %s and ends at %s', (month, fromTimestamp, toTimestamp) => {
  expect(getActivityHistoryDateRange(month)).toEqual({ fromTimestamp, toTimestamp });
});

test.each(['13', 'mar'])('there is no month "%s"', (month) => {
  expect(() => getActivityHistoryDateRange({ year: '2024', month })).toThrow(
    `Invalid date parameters: year="2024", month="${month}"`,
  );
});
