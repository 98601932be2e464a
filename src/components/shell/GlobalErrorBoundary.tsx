import { Component, type ErrorInfo, type ReactNode } from 'react';

import { posthog } from '@/platform/productAnalytics';
import { hideSplash } from '@/platform/splash';

import { InitializationErrorView } from './InitializationErrorView';

interface State {
  hasError: boolean;
}

/** The last resort when a screen can't be drawn. Its retry starts the app anew. */
export class GlobalErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { hasError: false };

  static getDerivedStateFromError = (): State => ({ hasError: true });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error('The app could not be drawn:', error, componentStack);
    // The launch picture would cover the retry.
    hideSplash();
    void posthog.captureException(error, { componentStack: componentStack ?? undefined });
  }

  private readonly retry = () => this.setState({ hasError: false });

  override render() {
    return this.state.hasError ? <InitializationErrorView onRetry={this.retry} /> : this.props.children;
  }
}
