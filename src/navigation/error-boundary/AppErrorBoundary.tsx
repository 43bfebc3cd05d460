import type { ReactNode } from 'react';

import { ErrorBoundary } from '~/platform/crash-reports/ErrorBoundary';

import { ErrorBoundaryFallbackComponent } from './ErrorBoundaryFallbackComponent';

/** If a screen throws an error, replaces the app's content with a page from which the member can restart. */
export function AppErrorBoundary({ children }: { children: ReactNode }) {
  return <ErrorBoundary fallback={ErrorBoundaryFallbackComponent}>{children}</ErrorBoundary>;
}
