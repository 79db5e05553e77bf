import { MONTH_NAMES } from './monthNames';

export const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The pattern letters, each with the field that it stands for in the device's time zone. */
const FIELDS: Record<string, (date: Date) => string> = {
  yyyy: (date) => String(date.getFullYear()).padStart(4, '0'),
  yy: (date) => twoDigits(date.getFullYear() % 100),
  MMM: (date) => MONTH_NAMES[date.getMonth()]!,
  MM: (date) => twoDigits(date.getMonth() + 1),
  M: (date) => String(date.getMonth() + 1),
  dd: (date) => twoDigits(date.getDate()),
  d: (date) => String(date.getDate()),
  HH: (date) => twoDigits(date.getHours()),
  mm: (date) => twoDigits(date.getMinutes()),
  ss: (date) => twoDigits(date.getSeconds()),
  SSS: (date) => String(date.getMilliseconds()).padStart(3, '0'),
};
const LETTERS = /([a-z])\1*/gi;

/** The time that an ISO-8601 text names, or null. A date alone is that day's start on the device. */
export function parseIsoTime(text: string | null | undefined): Date | null {
  if (!text || !/^\d{4}-\d{2}-\d{2}(T|$)/.test(text)) return null;
  const date = new Date(text.length === 10 ? `${text}T00:00` : text);
  return Number.isNaN(date.getTime()) ? null : date;
}

/** The date in a pattern such as "yyyy.MM.dd HH:mm", or "" for an invalid date or pattern. */
export function formatDate(date: Date | null, pattern: string): string {
  if (!date || Number.isNaN(date.getTime())) return '';
  if (pattern.match(LETTERS)?.some((letters) => !(letters in FIELDS))) return '';
  return pattern.replace(LETTERS, (letters) => FIELDS[letters]!(date));
}

export function convertISO8601ToFormattedDate(
  time: string | null | undefined,
  pattern: string,
): string {
  return formatDate(parseIsoTime(time), pattern);
}

/** Year, month and day with points. The short year has no leading zero: "5.03.05". */
export function formatStringDate(time: string, fullYear = false): string {
  const date = parseIsoTime(time);
  if (!date) return '';
  const year = date.getFullYear();
  return `${fullYear ? year : year % 100}.${formatDate(date, 'MM.dd')}`;
}

export const formatToYYMMDD = (time: string): string => formatStringDate(time);

export const formatDateString = (date: Date): string => formatDate(date, 'MM.dd HH:mm');

export const formatShopOpenDate = (date: Date): string => `${formatDateString(date)} Open`;

/** A length in whole seconds as a player shows it: "0:05", "12:34", "1:02:05". */
export function formatDuration(totalSeconds: number): string {
  const hours = Math.floor(totalSeconds / 3600);
  const minutes = Math.floor((totalSeconds % 3600) / 60);
  const seconds = twoDigits(totalSeconds % 60);
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${seconds}` : `${minutes}:${seconds}`;
}
