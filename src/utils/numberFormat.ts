const THOUSAND = 1e3;
const MILLION = 1e6;
const BILLION = 1e9;

/** Faster than `toLocaleString`, which counts in long lists. */
function groupDigits(value: number): string {
  const [whole = '', fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** Whole thousands, millions or billions, the rest dropped: "9,999", "12k", "1M". */
export function formatBigNumbers(value: number): string {
  if (value >= BILLION) return `${Math.floor(value / BILLION)}B`;
  if (value >= MILLION) return `${Math.floor(value / MILLION)}M`;
  if (value >= 10 * THOUSAND) return `${Math.floor(value / THOUSAND)}k`;
  return value >= 0 ? groupDigits(value) : '-';
}

const withOneDecimal = (value: number) => value.toFixed(1).replace('.0', '');

/** Rounded to one decimal: "9,999", "12.3K", "1.2M". Just below a million it gives "1000K". */
export function formatBigNumbersWithDecimal(value: number): string {
  if (value >= BILLION) return `${withOneDecimal(value / BILLION)}B`;
  if (value >= MILLION) return `${withOneDecimal(value / MILLION)}M`;
  if (value >= 10 * THOUSAND) return `${withOneDecimal(value / THOUSAND)}K`;
  return groupDigits(value);
}

export const formatBigNumbersOver100K = (value: number): string =>
  value < 100 * THOUSAND ? value.toLocaleString() : formatBigNumbersWithDecimal(value);

/** The same on every device, whatever its locale. */
export const formatNumbersOnlyWithComma = (value: number): string => value.toLocaleString('en-US');

/** The suffix of an English ordinal: "st" for 21, "th" for 11. */
export function getOrdinal(value: number): 'st' | 'nd' | 'rd' | 'th' {
  const isTeen = Math.floor((value % 100) / 10) === 1;
  return (!isTeen && ({ 1: 'st', 2: 'nd', 3: 'rd' } as const)[value % 10]) || 'th';
}
