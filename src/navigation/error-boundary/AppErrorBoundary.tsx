import type { ReactNode } from 'react';

import { ErrorBoundary } from '~/platform/crash-reports/ErrorBoundary';

import { ErrorBoundaryFallbackComponent } from './ErrorBoundaryFallbackComponent';

/** When a screen breaks, the whole content makes way for a page from which the member can start again. */
export function AppErrorBoundary({ children }: { children: ReactNode }) {
  return <ErrorBoundary fallback={ErrorBoundaryFallbackComponent}>{children}</ErrorBoundary>;
}
