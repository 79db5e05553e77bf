import { t } from 'i18next';
import { formatDate, parseIsoTime } from './dateFormat';
import { MONTH_NAMES } from './monthNames';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;

/** Never negative: the server's clock may be a little ahead of the device's. */
const secondsBetween = (date: Date, now: number) =>
  Math.max(0, Math.floor((now - date.getTime()) / 1000));

const ago = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'} ago`;

/** The age of a news item or feed post, in English whatever the app's language. */
export function convertISO8601ToNewsFeedFormattedString(time: string, now = Date.now()): string {
  const date = parseIsoTime(time);
  if (!date) return '';
  const seconds = secondsBetween(date, now);
  if (seconds < MINUTE) return ago(seconds, 'sec');
  if (seconds <= HOUR) return ago(Math.floor(seconds / MINUTE), 'min');
  if (seconds <= DAY) return ago(Math.floor(seconds / HOUR), 'hour');
  if (seconds <= WEEK) return ago(Math.floor(seconds / DAY), 'day');

  const day = `${MONTH_NAMES[date.getMonth()]} ${date.getDate()}`;
  const year = date.getFullYear();
  return year === new Date(now).getFullYear() ? day : `${day}, ${year}`;
}

type LiveTimeKind = 'start' | 'end' | 'plain';

const LIVE_TEXTS = {
  plain: { now: 'JUST_NOW', minutes: 'MINUTE_AGO', hours: 'HOUR_AGO', days: 'DAY_AGO' },
  start: {
    now: 'STARTED_JUST_NOW',
    minutes: 'STARTED_MINUTES_AGO',
    hours: 'STARTED_HOURS_AGO',
    days: 'STARTED_DAYS_AGO',
    date: 'STARTED_DATE',
  },
  end: {
    now: 'ENDED_JUST_NOW',
    minutes: 'ENDED_MINUTES_AGO',
    hours: 'ENDED_HOURS_AGO',
    days: 'ENDED_DAYS_AGO',
    date: 'ENDED_DATE',
  },
};

/** How long ago a live session started or ended, or a comment was written, in the app's language. */
export function convertISO8601ToLiveSessionFormattedString(
  time: string,
  kind: LiveTimeKind = 'plain',
  now = Date.now(),
): string {
  const date = parseIsoTime(time);
  if (!date) return '';
  const texts = LIVE_TEXTS[kind];
  const seconds = secondsBetween(date, now);
  if (seconds < MINUTE) return t(texts.now);
  if (seconds < HOUR) return t(texts.minutes, { m: Math.floor(seconds / MINUTE) });
  if (seconds < DAY) return t(texts.hours, { h: Math.floor(seconds / HOUR) });
  if (seconds < WEEK) return t(texts.days, { d: Math.floor(seconds / DAY) });
  if (!('date' in texts)) return formatDate(date, 'yyyy.MM.dd');
  return t(texts.date, {
    y: date.getFullYear(),
    m: formatDate(date, 'MM'),
    d: formatDate(date, 'dd'),
  });
}
