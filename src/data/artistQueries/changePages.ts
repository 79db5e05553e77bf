import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { getQueryClient } from '../queryClient';

/** Changes a list that has been read page by page, so that its rows show it when they come back. */
export function changePages<Page>(queryKey: QueryKey, change: (page: Page) => Page): void {
  getQueryClient().setQueryData<InfiniteData<Page>>(
    queryKey,
    (list) => list && { ...list, pages: list.pages.map(change) },
  );
}
