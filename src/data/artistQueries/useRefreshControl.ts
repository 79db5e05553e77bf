import { useState } from 'react';

interface RefreshControlOptions {
  refetchFunctions: (() => Promise<unknown>)[];
}

/** Pull-to-refresh: fetches everything that the screen shows at once. */
export function useRefreshControl({ refetchFunctions }: RefreshControlOptions) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const handleRefresh = async () => {
    setIsRefreshing(true);
    // Each query keeps its own failure, and the screen shows it.
    await Promise.all(refetchFunctions.map(async (refetch) => refetch())).catch(() => undefined);
    setIsRefreshing(false);
  };

  return { isRefreshing, handleRefresh };
}
