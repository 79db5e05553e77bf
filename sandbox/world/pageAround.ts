interface PageRequest<Item> {
  /** Below zero when the first item lies further in the past. */
  compare: (one: Item, other: Item) => number;
  /** Where the page begins. Without it, at the end of the list that it leads away from. */
  cursor?: Item;
  isCursorIncluded: boolean;
  /** On which side of the cursor the page lies. */
  isInFuture: boolean;
  isNewestFirst: boolean;
  limit: number;
}

/** The items that lie nearest to the cursor, in the order that was asked for. */
export function pageAround<Item>(
  items: readonly Item[],
  { compare, cursor, isCursorIncluded, isInFuture, isNewestFirst, limit }: PageRequest<Item>,
): Item[] {
  const sorted = [...items].sort(compare).filter((item) => {
    const distance = cursor === undefined ? undefined : compare(item, cursor);
    if (distance === undefined) return true;
    if (distance === 0) return isCursorIncluded;
    return isInFuture ? distance > 0 : distance < 0;
  });
  const page = isInFuture ? sorted.slice(0, limit) : sorted.slice(-limit);
  return isNewestFirst ? page.reverse() : page;
}

/** How the app asks for a page, without its cursor. */
export const pageAsked = (query: URLSearchParams, include: string) => ({
  isCursorIncluded: query.get(include) === 'true',
  isInFuture: query.get('seekDirection') === 'after_than',
  isNewestFirst: query.get('sort') !== 'asc',
  limit: Number(query.get('limit') ?? 30),
});
