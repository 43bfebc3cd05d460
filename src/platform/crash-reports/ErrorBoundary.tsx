import { Component, type ComponentType, type ReactNode } from 'react';

import { recordReport } from './reports';

export interface ErrorFallbackProps {
  error: Error;
  /** Clears the error and renders the children again. */
  resetError: () => void;
}

interface Props {
  fallback: ComponentType<ErrorFallbackProps>;
  /** Called instead of sending the default crash report. */
  onError?: (cause: unknown) => void;
  children: ReactNode;
}

/** If rendering the children throws, reports the error and shows the fallback instead. */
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
