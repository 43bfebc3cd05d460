import type { Ref } from 'react';

export interface WebViewHandle {
  /** Call this in `onAddress` to keep the current page instead of opening the new address. */
  stop: () => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  address: string;
  /** Name of the page for screen readers. */
  title: string;
  /** Called with each address that the page opens, including the first one. */
  onAddress?: (address: string) => void;
  /** Links to other origins open outside the app. Without this, the page can open any address. */
  allowedOrigins?: readonly string[];
}
