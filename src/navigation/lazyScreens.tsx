import { Suspense, type ReactElement } from 'react';
import { recordCrash } from '@/core/crashReporting';
import { late } from '@/core/firstScreen';
import { ErrorBoundary } from '@/design-system/components/failure/ErrorBoundary';
import { PageFrame } from './PageFrame';

const ErrorOccurredView = late(
  async () =>
    (await import('@/design-system/components/failure/ErrorOccurredView')).ErrorOccurredView,
);

/** A page whose screen loads on the first visit. */
export const LazyPage = ({ children }: { children: ReactElement }) => (
  <Suspense>
    <PageFrame>{children}</PageFrame>
  </Suspense>
);

/** A page above others, which stay when it can't be shown: its script may be out of reach, say. */
export const UpperPage = ({ children }: { children: ReactElement }) => (
  <LazyPage>
    <ErrorBoundary
      onError={recordCrash}
      fallback={(reset) => <ErrorOccurredView onRefresh={reset} />}
    >
      {children}
    </ErrorBoundary>
  </LazyPage>
);

/** For navigators whose screens draw their own bars and load on the first visit. */
export const lazyScreens = { screenOptions: { headerShown: false }, screenLayout: LazyPage };
