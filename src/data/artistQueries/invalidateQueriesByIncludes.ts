import type { InvalidateQueryFilters } from '@tanstack/react-query';
import { getQueryClient } from '../queryClient';

interface InvalidationRequest {
  /** Groups of key parts; a part that stands alone is a group of its own. */
  queryKeys: readonly unknown[];
  refetchType?: InvalidateQueryFilters['refetchType'];
}

/**
 * Marks every query stale whose key contains all parts of a group, wherever they stand. It ends when
 * the queries that a screen shows have been fetched again.
 */
export async function invalidateQueriesByIncludes({
  queryKeys,
  refetchType,
}: InvalidationRequest): Promise<void> {
  const groups = queryKeys.map((key): unknown[] => (Array.isArray(key) ? key : [key]));
  await Promise.all(
    groups.map((group) =>
      getQueryClient().invalidateQueries({
        predicate: ({ queryKey }) => group.every((part) => queryKey.includes(part)),
        ...(refetchType && { refetchType }),
      }),
    ),
  );
}
