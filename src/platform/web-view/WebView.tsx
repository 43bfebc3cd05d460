import { WebView as PhoneWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

/** A page within the app, which goes its own ways. */
export const WebView = ({ address, title }: WebViewProps) => (
  <PhoneWebView source={{ uri: address }} accessibilityLabel={title} />
);
