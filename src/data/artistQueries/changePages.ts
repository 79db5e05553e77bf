import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { getQueryClient } from '../queryClient';

/**
 * Changes each list that has been read page by page and whose key begins so. Its rows show it when they come
 * back.
 */
export function changePages<Page>(queryKey: QueryKey, change: (page: Page) => Page): void {
  getQueryClient().setQueriesData<InfiniteData<Page>>(
    { queryKey },
    (list) => list && { ...list, pages: list.pages.map(change) },
  );
}
