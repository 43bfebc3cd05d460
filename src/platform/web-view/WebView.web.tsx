import type { WebViewProps } from './types';

export const WebView = ({ address, title }: WebViewProps) => (
  <iframe src={address} title={title} style={{ border: 0, flex: 1 }} />
);
