import type { ReactNode } from 'react';
import { recordCrash } from '@/core/crashReporting';
import { ErrorBoundary } from './ErrorBoundary';

interface DispensableProps {
  children: ReactNode;
  /** Takes the part away, so that it can come up anew. */
  onFailure: () => void;
}

/** Around what the app can go on without: when it can't be shown, everything else stays. */
export const Dispensable = ({ children, onFailure }: DispensableProps) => (
  <ErrorBoundary
    onError={(error) => {
      recordCrash(error);
      onFailure();
    }}
    fallback={() => null}
  >
    {children}
  </ErrorBoundary>
);
