import { AppLogger } from '@/core/logger';

/** Lists are mapped again at each change, some at each drawing. A record is logged once. */
const logged = new WeakSet<object>();

function logOnce(record: unknown, failure: unknown): void {
  if (record instanceof Object) {
    if (logged.has(record)) return;
    logged.add(record);
  }
  AppLogger.error('A record is left out', failure, record);
}

/**
 * What a list shows of its records. One that lacks a part which `toItem` reads, such as an author whose account
 * was deleted, is left out and logged: it must not take the whole page with it. For `select`, since paging
 * counts every record, and never where places matter. The server may leave out a list that is empty.
 */
export const mapWhole = <Entry, Item>(
  records: readonly Entry[] | null | undefined,
  toItem: (record: Entry) => Item,
): Item[] =>
  (records ?? []).flatMap((record) => {
    try {
      return [toItem(record)];
    } catch (failure) {
      logOnce(record, failure);
      return [];
    }
  });

/** The record, which has to have these parts. For `mapWhole`, where only the view reads them. */
export function withParts<Entry extends object>(
  record: Entry,
  ...names: (keyof Entry & string)[]
): Entry {
  const missing = names.filter((name) => (record[name] ?? null) === null);
  if (missing.length > 0) throw new Error(`It has no ${missing.join(', ')}`);
  return record;
}
