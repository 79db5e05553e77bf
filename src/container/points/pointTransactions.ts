import type { PointTransaction } from '@/domain/points';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { convertISO8601ToFormattedDate } from '@/utils/time';

export const PointTransactionCategory = {
  EARN: 'earn',
  PURCHASE: 'purchase',
  USE: 'use',
  EXPIRE: 'expire',
} as const;

/** What happened on one day. */
export interface PointSection {
  title: string;
  data: PointTransaction[];
}

/** A line of the list, which knows nothing of sections. */
export type PointRow = { key: string } & (
  | { kind: 'day'; title: string }
  | { kind: 'transaction'; transaction: PointTransaction }
  | { kind: 'divider' }
);

/** The text that names a category, or none for one that this version doesn't know. */
export function getPointTransactionCategoryI18nKey(category: string): string | undefined {
  const isKnown = Object.values<string>(PointTransactionCategory).includes(category);
  return isKnown ? `POINT_TRANSACTION_CATEGORY_${category.toUpperCase()}` : undefined;
}

/** "1,200P" */
export const formatPoint = (points: number): string => `${formatNumbersOnlyWithComma(points)}P`;

/** Days stand where they first occur. A transaction without a readable time has none. */
export function groupByDate(transactions: readonly PointTransaction[]): PointSection[] {
  const days = new Map<string, PointTransaction[]>();
  for (const transaction of transactions) {
    const day = convertISO8601ToFormattedDate(transaction.createdAt, 'yyyy.MM.dd');
    if (!day) continue;
    const sameDay = days.get(day);
    if (sameDay) sameDay.push(transaction);
    else days.set(day, [transaction]);
  }
  return Array.from(days, ([title, data]) => ({ title, data }));
}

export const toPointRows = (sections: readonly PointSection[]): PointRow[] =>
  sections.flatMap(({ title, data }, index): PointRow[] => [
    ...(index > 0 ? [{ kind: 'divider' as const, key: `before ${title}` }] : []),
    { kind: 'day', key: title, title },
    ...data.map((transaction, position) => ({
      kind: 'transaction' as const,
      key: `${transaction.createdAt}-${position}`,
      transaction,
    })),
  ]);
