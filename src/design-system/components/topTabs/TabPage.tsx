import { Suspense, useDeferredValue, type ReactNode } from 'react';
import { ErrorBoundary } from '../failure/ErrorBoundary';
import { TabErrorOccurredView } from '../failure/TabErrorOccurredView';

/**
 * A large page takes a while on its first visit. The tab bar shows the press before that, and stays when
 * the page can't be loaded.
 */
export function TabPage({ children }: { children: ReactNode }) {
  const page = useDeferredValue(children, null);
  return (
    <ErrorBoundary fallback={(reset) => <TabErrorOccurredView onRefresh={reset} />}>
      <Suspense>{page}</Suspense>
    </ErrorBoundary>
  );
}
