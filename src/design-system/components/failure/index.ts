export { ErrorBoundary } from './ErrorBoundary';
export { ErrorOccurredContent } from './ErrorOccurredContent';
export { ErrorOccurredView } from './ErrorOccurredView';
export { withErrorBoundary } from './withErrorBoundary';
export { withSuspenseFallback } from './withSuspenseFallback';
