import type { Ref } from 'react';

export interface WebViewHandle {
  /** Keeps the page that shows, in place of the one that it is about to go to. */
  stop: () => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  address: string;
  /** What a screen reader calls the page. */
  title: string;
  /** Hears each address that the page goes to, the first one too, as soon as it sets out for it. */
  onAddress?: (address: string) => void;
  /** Links that lead elsewhere open outside the app. Without it the page goes where it likes. */
  allowedOrigins?: readonly string[];
}
