import { useImperativeHandle, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView as PhoneWebView } from 'react-native-webview';

import { openWithPhone } from '~/platform/browser/open-with-phone';

import type { WebViewProps } from './types';

/** Shows a web page within the app. */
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
      // Without this margin, the phone's own buttons would cover the end of the page.
      containerStyle={{ marginBottom: bottom }}
      onLoadStart={({ nativeEvent }) => onAddress?.(nativeEvent.url)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // Always allows content within the page, such as videos. Android only calls this for links, and
        // doesn't set `isTopFrame`.
        if (!allowedOrigins || isTopFrame === false) return true;
        if (!allowedOrigins.includes(new URL(url).origin)) {
          void openWithPhone(url).catch(() => undefined);
          return false;
        }
        // Android calls `onLoadStart` only once the previous page has gone, which is too late for `stop`.
        isStopped.current = false;
        onAddress?.(url);
        return !isStopped.current;
      }}
    />
  );
}
