import type { AcceptLanguage } from '@/utils/acceptLanguage';
import { twoDigits } from '@/utils/time';
import { MONTH_NAMES } from '@/utils/time/monthNames';

/** A calendar month. January is 1. */
export interface Period {
  year: number;
  month: number;
}

export const periodOf = (date: Date): Period => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
});

/** "Jan" in English, "01" in every other language. */
export const getMonthString = (month: number, language: AcceptLanguage): string =>
  language === 'en' ? MONTH_NAMES[month - 1]! : twoDigits(month);

/** "Jan 2025" in English, "2025.01" in every other language. */
export function getPeriodString({ year, month }: Period, language: AcceptLanguage): string {
  const monthText = getMonthString(month, language);
  return language === 'en' ? `${monthText} ${year}` : `${year}.${monthText}`;
}

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** From the month in which an account was created to the current one. */
export interface Bounds {
  created: Period;
  current: Period;
}

export const yearsWithin = ({ created, current }: Bounds): number[] =>
  range(Math.min(created.year, current.year), current.year);

/** The current year begins in January, whenever the account was created. */
export function monthsOf(year: number, { created, current }: Bounds): number[] {
  if (year === current.year) return range(1, current.month);
  return range(year === created.year ? created.month : 1, 12);
}

/** The same period, or the nearest month of its year that is offered. */
export function moveWithin({ year, month }: Period, bounds: Bounds): Period {
  const months = monthsOf(year, bounds);
  return { year, month: Math.min(Math.max(month, months[0]!), months.at(-1)!) };
}
