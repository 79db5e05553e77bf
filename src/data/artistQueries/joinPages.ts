import type { InfiniteData } from '@tanstack/react-query';

/**
 * Makes the `select` that gives the items of all pages as one list. An item that comes again in the next
 * page, because others have come in before it, counts once. Joined outside `select`, the list would be
 * another one at each drawing, and ask for page after page.
 */
export const joinPages =
  <Page, Item>(itemsOf: (page: Page) => readonly Item[], idOf: (item: Item) => unknown) =>
  ({ pages }: Pick<InfiniteData<Page>, 'pages'>): Item[] => {
    const seen = new Set<unknown>();
    return pages.flatMap(itemsOf).filter((item) => {
      const isNew = !seen.has(idOf(item));
      seen.add(idOf(item));
      return isNew;
    });
  };
