export interface ShareContent {
  /** What the member shares, for apps that name it, such as the subject of an e-mail. */
  title: string;
  message?: string;
  link?: string;
}

export interface ShareResult {
  isShared: boolean;
  /** What the member shared it with, where the phone tells. */
  target?: string;
}
