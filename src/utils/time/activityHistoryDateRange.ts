import { MONTH_NAMES } from './monthNames';

interface Month {
  year?: string | number;
  /** "3", "03" or "Mar". */
  month?: string | number;
}

const isGiven = (value: string | number | undefined) => Boolean(value) && Number(value) !== 0;

/** 1 to 12, or 0 when the text names no month. */
function toMonthNumber(text: string): number {
  const number = parseInt(text, 10);
  return number >= 1 && number <= 12 ? number : MONTH_NAMES.findIndex((name) => name === text) + 1;
}

/** One month of the activity history on the device's calendar; the current one by default. */
export function getActivityHistoryDateRange({ year, month }: Month = {}): {
  fromTimestamp: string;
  toTimestamp: string;
} {
  const now = new Date();
  const range = (from: Date, to: Date) => ({
    fromTimestamp: from.toISOString(),
    toTimestamp: to.toISOString(),
  });
  const startOfThisMonth = new Date(now.getFullYear(), now.getMonth());
  if (!isGiven(year) || !isGiven(month)) return range(startOfThisMonth, now);

  const yearNumber = parseInt(String(year), 10);
  const monthNumber = toMonthNumber(String(month));
  if (Number.isNaN(yearNumber) || monthNumber === 0) {
    throw new Error(`Invalid date parameters: year="${year}", month="${month}"`);
  }

  const start = new Date(yearNumber, monthNumber - 1);
  const isThisMonth = start.getTime() === startOfThisMonth.getTime();
  // Day 0 of the month after is the last day of the month.
  const end = isThisMonth ? now : new Date(yearNumber, monthNumber, 0);
  end.setHours(23, 59, 59, 999);
  return range(start, end);
}
