import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { openWithPhone } from '~/platform/browser/open-with-phone';

import type { WebViewProps } from './types';

/**
 * Shows a web page in a frame. `onAddress` and `allowedOrigins` only work for pages from the same origin as
 * the app.
 */
export function WebView({ ref, address, title, onAddress, allowedOrigins }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const lastAddress = useRef('');
  const departure = useRef<NavigateEvent>(null);
  useImperativeHandle(ref, () => ({ stop: () => departure.current?.preventDefault() }));

  const report = useEffectEvent((next: string) => {
    lastAddress.current = next;
    onAddress?.(next);
  });

  const depart = useEffectEvent((event: NavigateEvent) => {
    const { url } = event.destination;
    if (allowedOrigins && !allowedOrigins.includes(new URL(url).origin)) {
      event.preventDefault();
      void openWithPhone(url).catch(() => undefined);
      return;
    }
    departure.current = event;
    report(url);
    departure.current = null;
  });

  useLayoutEffect(() => {
    const element = frame.current!;
    const followPage = () => {
      const page = element.contentDocument?.defaultView;
      if (!page) return;
      // After a redirect, the page has a different address.
      if (page.location.href !== lastAddress.current) report(page.location.href);
      // Browsers without `navigation` report an address only once the page has loaded.
      if ('navigation' in page) page.navigation.onnavigate = (event) => depart(event);
    };
    element.addEventListener('load', followPage);
    return () => element.removeEventListener('load', followPage);
  }, []);

  // Only uses complete URLs. Browsers treat anything else as a page of this site, and would load the app
  // within itself.
  const source = URL.canParse(address) ? address : undefined;
  return <iframe ref={frame} src={source} title={title} style={{ border: 0, flex: 1 }} />;
}
