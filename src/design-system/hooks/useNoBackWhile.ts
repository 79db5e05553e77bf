import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, type ContextType } from 'react';
import { useFocusBackHandler } from './useFocusBackHandler';

/** What runs and can't be undone, each with the page on which it was begun. */
const runs = new Set<{ page: ContextType<typeof NavigationContext> }>();

/** Neither the back key nor the app bar leaves the page while something runs that can't be undone. */
export function useNoBackWhile(isRunning: boolean): void {
  const page = use(NavigationContext);
  useFocusBackHandler(() => isRunning, [isRunning]);
  useEffect(() => {
    if (!isRunning) return;
    const run = { page };
    runs.add(run);
    return () => void runs.delete(run);
  }, [isRunning, page]);
}

/** For buttons that leave the caller's page: whether they have to wait, asked at the press. */
export function useMayLeave(): () => boolean {
  const page = use(NavigationContext);
  return () => ![...runs].some((run) => run.page === page);
}
