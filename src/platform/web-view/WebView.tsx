import { useImperativeHandle, useRef } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { openWithPhone } from '~/platform/browser/open-with-phone';

import type { WebViewProps } from './types';

/** A page within the app. */
export function WebView({ ref, address, title, onAddress, allowedOrigins }: WebViewProps) {
  const page = useRef<PhoneWebView>(null);
  useImperativeHandle(ref, () => ({ stop: () => page.current?.stopLoading() }));

  return (
    <PhoneWebView
      ref={page}
      source={{ uri: address }}
      accessibilityLabel={title}
      onLoadStart={({ nativeEvent }) => onAddress?.(nativeEvent.url)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isAllowed = !allowedOrigins || !isTopFrame || allowedOrigins.includes(new URL(url).origin);
        if (!isAllowed) void openWithPhone(url).catch(() => undefined);
        return isAllowed;
      }}
    />
  );
}
