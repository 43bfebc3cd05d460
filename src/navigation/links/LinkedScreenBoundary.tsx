import { Component, type ReactNode } from 'react';

import { recordReport } from '~/platform/crash-reports/reports';
import { isLinkedScreen } from '~/shared/deep-links/linked-screen';
import { ScreenLoadError } from '~/shared/navigation/lazy-screen';

interface Props {
  name: string;
  leave: () => void;
  children: ReactNode;
}

/**
 * Links can open any screen, even one that needs data from earlier screens. If such a screen throws an error
 * when it first renders, this boundary closes it. The app's own boundary handles all other errors.
 */
export class LinkedScreenBoundary extends Component<Props, { error?: unknown }> {
  override state: { error?: unknown } = {};
  private wasDrawn = false;

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidMount() {
    this.wasDrawn = this.state.error === undefined;
  }

  private isLinksFault(error: unknown) {
    return !this.wasDrawn && isLinkedScreen(this.props.name) && !(error instanceof ScreenLoadError);
  }

  override componentDidCatch(cause: unknown) {
    const { name, leave } = this.props;
    if (!this.isLinksFault(cause)) return;
    recordReport({ title: 'Deeplink Error', message: `No link can open ${name}`, cause });
    leave();
  }

  override render() {
    const { error } = this.state;
    if (error === undefined) return this.props.children;
    if (!this.isLinksFault(error)) throw error;
    return null;
  }
}
