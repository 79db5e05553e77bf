import type { Badge } from '@/domain/badges';
import { chunkWithPad } from '@/utils/chunkWithPad';

export const BADGE_GRID_COUNT = 3;

/** A line of the list: the heading of a type, or up to three badges of it. */
export type BadgeRow =
  | { kind: 'heading'; key: string; title: string; isEmpty: boolean }
  | { kind: 'badges'; key: string; badges: (Badge | undefined)[] };

/**
 * Every type has its heading. One without badges is known to be empty only when all of them have been
 * read: the others may be on the next page.
 */
export function toBadgeRows(
  types: readonly string[],
  badges: readonly Badge[],
  filteredCount: number,
): BadgeRow[] {
  const isComplete = badges.length >= filteredCount;
  return types.flatMap((title): BadgeRow[] => {
    const ofType = badges.filter(({ badgeType }) => badgeType === title);
    return [
      { kind: 'heading', key: title, title, isEmpty: ofType.length === 0 && isComplete },
      ...chunkWithPad(ofType, BADGE_GRID_COUNT, undefined).map((row) => ({
        kind: 'badges' as const,
        key: row.map((badge) => badge?.id ?? '').join('-'),
        badges: row,
      })),
    ];
  });
}
