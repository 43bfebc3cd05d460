import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { openWithPhone } from '~/platform/browser/open-with-phone';

import type { WebViewProps } from './types';

/** A browser tells where a page goes only if the page comes from the same address as the app. */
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
      // Some addresses lead on to others.
      if (page.location.href !== lastAddress.current) report(page.location.href);
      // Older browsers tell about pages only once they are there.
      if ('navigation' in page) page.navigation.onnavigate = (event) => depart(event);
    };
    element.addEventListener('load', followPage);
    return () => element.removeEventListener('load', followPage);
  }, []);

  // A browser would take anything else for a page of the app's own site: the app, within itself.
  const source = URL.canParse(address) ? address : undefined;
  return <iframe ref={frame} src={source} title={title} style={{ border: 0, flex: 1 }} />;
}
