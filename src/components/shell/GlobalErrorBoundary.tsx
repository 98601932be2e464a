import type { ReactNode } from 'react';

import { ErrorBoundary } from './ErrorBoundary';
import { InitializationErrorView } from './InitializationErrorView';

/** For faults outside the screens, which have boundaries of their own. */
export function GlobalErrorBoundary({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary instead={(retry) => <InitializationErrorView onRetry={retry} />}>{children}</ErrorBoundary>
  );
}
