export interface BirthFields {
  /** Two digits each; fewer while the fan is typing. */
  year: string;
  month: string;
  date: string;
}

const MIN_AGE = 14;

/** Digits only. With both limits, a number beyond them becomes the limit. */
export function toFieldText(text: string, min?: number, max?: number): string {
  const digits = text.replace(/[^0-9]/g, '');
  const number = parseInt(text, 10);
  if (min === undefined || max === undefined || Number.isNaN(number)) return digits;
  if (number <= min) return String(min);
  if (number >= max) return String(max);
  return digits;
}

/** "yyyy-MM-dd", or nothing while the fields name no day of the calendar. */
export function birthDateOf({ year, month, date }: BirthFields, now = new Date()) {
  if ([year, month, date].some((field) => field.length !== 2)) return undefined;
  // A year that is still to come belongs to the last century.
  const century = Number(year) <= now.getFullYear() % 100 ? '20' : '19';
  const text = `${century}${year}-${month}-${date}`;
  // The calendar turns 31 April into 1 May.
  const day = new Date(`${text}T00:00:00Z`);
  const exists = !Number.isNaN(day.getTime()) && day.toISOString().startsWith(text);
  return exists ? text : undefined;
}

/** By the calendar of the phone: from the 14th birthday on. */
export function isOldEnough(birthDate: string, now = new Date()): boolean {
  const [year = 0, month = 0, date = 0] = birthDate.split('-').map(Number);
  return new Date(year + MIN_AGE, month - 1, date) <= now;
}
