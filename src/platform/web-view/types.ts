export interface WebViewProps {
  address: string;
  /** What a screen reader calls the page. */
  title: string;
}
