import { Component, type ComponentType, type ReactNode } from 'react';

import { recordReport } from './reports';

export interface ErrorFallbackProps {
  error: Error;
  /** Forgets the error and draws the content anew. */
  resetError: () => void;
}

interface Props {
  fallback: ComponentType<ErrorFallbackProps>;
  /** Takes the error in place of the crash reports, to say there where it arose. */
  onError?: (cause: unknown) => void;
  children: ReactNode;
}

/** Reports an error that was raised while its children were drawn, and draws the fallback in their place. */
export class ErrorBoundary extends Component<Props, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  override componentDidCatch(cause: unknown) {
    if (this.props.onError) this.props.onError(cause);
    else recordReport({ title: 'Error while drawing the app', cause });
  }

  private readonly resetError = () => this.setState({ error: undefined });

  override render() {
    const { fallback: Fallback, children } = this.props;
    const { error } = this.state;
    return error ? <Fallback error={error} resetError={this.resetError} /> : children;
  }
}
