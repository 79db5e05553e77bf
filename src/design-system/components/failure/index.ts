export { ErrorBoundary } from './ErrorBoundary';
export { ErrorOccurredContent } from './ErrorOccurredContent';
export { ErrorOccurredView } from './ErrorOccurredView';
export { InlineErrorOccurredView } from './InlineErrorOccurredView';
export { Section } from './Section';
export { TabErrorOccurredView } from './TabErrorOccurredView';
export { withErrorBoundary } from './withErrorBoundary';
export { withSuspenseFallback } from './withSuspenseFallback';
