import { useImperativeHandle, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView as PhoneWebView } from 'react-native-webview';

import { openWithPhone } from '~/platform/browser/open-with-phone';

import type { WebViewProps } from './types';

/** A page within the app. */
export function WebView({ ref, address, title, onAddress, allowedOrigins }: WebViewProps) {
  const page = useRef<PhoneWebView>(null);
  const { bottom } = useSafeAreaInsets();
  const isStopped = useRef(false);
  const stop = () => {
    isStopped.current = true;
    page.current?.stopLoading();
  };
  useImperativeHandle(ref, () => ({ stop }));

  return (
    <PhoneWebView
      ref={page}
      source={{ uri: address }}
      accessibilityLabel={title}
      // The end of a page can't be scrolled up from under the phone's own buttons.
      containerStyle={{ marginBottom: bottom }}
      onLoadStart={({ nativeEvent }) => onAddress?.(nativeEvent.url)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // A film within the page is no link. Android asks for links alone, and names no frame.
        if (!allowedOrigins || isTopFrame === false) return true;
        if (!allowedOrigins.includes(new URL(url).origin)) {
          void openWithPhone(url).catch(() => undefined);
          return false;
        }
        // Android tells of the start of a load once the page before it has gone.
        isStopped.current = false;
        onAddress?.(url);
        return !isStopped.current;
      }}
    />
  );
}
