import { Component, type ErrorInfo, type ReactNode } from 'react';

import { posthog } from '@/platform/productAnalytics';
import { hideSplash } from '@/platform/splash';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Drawn in place of children that can't be. `retry` draws them again. */
  instead: (retry: () => void) => ReactNode;
}

/** Keeps a fault to the part of the app that it is in. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error('A part of the app could not be drawn:', error, componentStack);
    // The launch picture would cover the retry.
    hideSplash();
    void posthog.captureException(error, { componentStack: componentStack ?? undefined });
  }

  private readonly retry = () => this.setState({ hasError: false });

  override render() {
    return this.state.hasError ? this.props.instead(this.retry) : this.props.children;
  }
}
