import { Suspense, type ReactNode } from 'react';
import { forgetFailures, useArtistIdIfAny } from '@/data';
import { ErrorBoundary } from './ErrorBoundary';

interface SectionProps {
  children: ReactNode;
  /** Stands in its place while it waits for the server. */
  waiting?: ReactNode;
  /** Stands in its place when it can't be read; by default the page goes on without it. */
  failed?: (retry: () => void) => ReactNode;
  /** Whenever it changes, a section that failed is tried again: the page's pull to refresh, say. */
  retryOn?: unknown;
}

/** A part of a page that waits and fails by itself, so that the rest of the page stays. */
export function Section({ children, waiting = null, failed, retryOn }: SectionProps) {
  const artistId = useArtistIdIfAny();
  return (
    // Another artist's news begins at the top, whatever has become of this one's.
    <ErrorBoundary
      key={artistId}
      retryOn={retryOn}
      onError={forgetFailures}
      fallback={(reset) => failed?.(reset) ?? null}
    >
      <Suspense fallback={waiting}>{children}</Suspense>
    </ErrorBoundary>
  );
}
