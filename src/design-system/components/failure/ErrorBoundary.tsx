import { Component, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Draws what stands in place of the children. `reset` draws them anew. */
  fallback: (reset: () => void) => ReactNode;
  onError?: (error: unknown) => void;
  /** Whenever it changes, the children are drawn anew after a failure. */
  retryOn?: unknown;
}

/** Catches what its children throw while they are drawn. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    this.props.onError?.(error);
  }

  componentDidUpdate({ retryOn }: ErrorBoundaryProps) {
    if (this.state.hasFailed && retryOn !== this.props.retryOn) {
      this.setState({ hasFailed: false });
    }
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.fallback(() => this.setState({ hasFailed: false }));
  }
}
