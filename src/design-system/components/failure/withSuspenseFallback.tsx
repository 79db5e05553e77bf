import { Suspense, type ComponentType, type FunctionComponent } from 'react';
import { useArtistStore } from '@/stores';
import { LinearLoading } from '../loading';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorOccurredView } from './ErrorOccurredView';
import { TabErrorOccurredView } from './TabErrorOccurredView';

interface SuspenseFallbackOptions {
  /** From the failure view, back leads to the first screen of the stack. */
  isNavigateToRootOnBackClick?: boolean;
  /** A tab keeps its app bar above the wrapped body, so its failure view has none. */
  isTabScreen?: boolean;
}

/**
 * Gives a screen's body its loading and its failure view. Call it where modules are loaded, never while
 * something is drawn: each call makes a new component, which would start over.
 */
export function withSuspenseFallback<Props extends object>(
  Body: ComponentType<Props>,
  Loading: ComponentType = LinearLoading,
  { isNavigateToRootOnBackClick = false, isTabScreen = false }: SuspenseFallbackOptions = {},
): FunctionComponent<Props> {
  const fallback = (reset: () => void) =>
    isTabScreen ? (
      <TabErrorOccurredView onRefresh={reset} />
    ) : (
      <ErrorOccurredView
        onRefresh={reset}
        isNavigateToRootOnBackClick={isNavigateToRootOnBackClick}
      />
    );

  return function WithSuspenseFallback(props) {
    const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
    return (
      // Tabs outlive the choice of another artist, whose page may well be there.
      <ErrorBoundary fallback={fallback} retryOn={artistId}>
        <Suspense fallback={<Loading />}>
          <Body {...props} />
        </Suspense>
      </ErrorBoundary>
    );
  };
}
