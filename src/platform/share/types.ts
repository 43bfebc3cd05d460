export interface ShareContent {
  /** Describes the content. Some apps show it, for example as the subject of an email. */
  title: string;
  message?: string;
  link?: string;
}

export interface ShareResult {
  isShared: boolean;
  /** The app or action that the member chose, if the phone reports it. */
  target?: string;
}
