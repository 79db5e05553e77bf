import type { ComponentType, FunctionComponent } from 'react';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorOccurredView } from './ErrorOccurredView';

interface ErrorBoundaryOptions {
  /** From the failure view, back leads to the first screen of the stack. */
  isNavigateToRootOnBackClick?: boolean;
}

/** Shows the failure view in place of a whole screen that can't be drawn. */
export function withErrorBoundary<Props extends object>(
  Screen: ComponentType<Props>,
  { isNavigateToRootOnBackClick = false }: ErrorBoundaryOptions = {},
): FunctionComponent<Props> {
  return function WithErrorBoundary(props) {
    return (
      <ErrorBoundary
        fallback={(reset) => (
          <ErrorOccurredView
            onRefresh={reset}
            isNavigateToRootOnBackClick={isNavigateToRootOnBackClick}
          />
        )}
      >
        <Screen {...props} />
      </ErrorBoundary>
    );
  };
}
