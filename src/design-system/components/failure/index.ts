export { ErrorBoundary } from './ErrorBoundary';
export { ErrorOccurredContent } from './ErrorOccurredContent';
export { ErrorOccurredView } from './ErrorOccurredView';
export { withSuspenseFallback } from './withSuspenseFallback';
