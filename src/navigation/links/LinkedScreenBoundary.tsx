import { Component, type ReactNode } from 'react';

import { recordReport } from '~/platform/crash-reports/reports';
import { isLinkedScreen } from '~/shared/deep-links/linked-screen';

interface Props {
  name: string;
  leave: () => void;
  children: ReactNode;
}

/**
 * A link may name any screen, also one that can't do without what its own way brings along: it is left again.
 * Any other error is one for the whole app.
 */
export class LinkedScreenBoundary extends Component<Props, { error?: unknown }> {
  override state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidCatch(cause: unknown) {
    const { name, leave } = this.props;
    if (!isLinkedScreen(name)) return;
    recordReport({ title: 'Deeplink Error', message: `No link can open ${name}`, cause });
    leave();
  }

  override render() {
    const { error } = this.state;
    if (error === undefined) return this.props.children;
    if (!isLinkedScreen(this.props.name)) throw error;
    return null;
  }
}
