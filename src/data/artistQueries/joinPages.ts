import type { InfiniteData } from '@tanstack/react-query';
import { mapWhole } from '@/domain/wholeRecords';

/**
 * Makes the `select` that gives the items of all pages as one list. An item that comes again in the next
 * page, because others have come in before it, counts once; one whose id can't be read is left out. Joined
 * outside `select`, the list would be another one at each drawing, and ask for page after page.
 */
export const joinPages =
  <Page, Item>(itemsOf: (page: Page) => readonly Item[], idOf: (item: Item) => unknown) =>
  ({ pages }: Pick<InfiniteData<Page>, 'pages'>): Item[] => {
    const items = new Map<unknown, Item>();
    const read = pages.flatMap((page) => itemsOf(page) ?? []);
    for (const [id, item] of mapWhole(read, (item) => [idOf(item), item] as const)) {
      if (!items.has(id)) items.set(id, item);
    }
    return [...items.values()];
  };
