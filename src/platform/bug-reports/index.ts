import { createElement, type ReactNode } from 'react';

import { whenIdle } from '~/platform/idle/when-idle';
import { createWatchedValue } from '~/platform/watched-value/watched-value';

// Our own bug reports: shaking the phone opens a form, which the app defines with `setBugReportForm`. Each
// report includes the user's id and the metadata that the app has set.

export interface PickerItem {
  key: string;
  text: string;
  tag: string;
}

export type FormComponent =
  | { type: 'title' | 'text'; key: string; label: string; initialValue: string; isRequired: boolean }
  | { type: 'picker'; key: string; label: string; items: readonly PickerItem[] }
  | { type: 'attachments' };

export interface BugReportTheme {
  fontFamilyBold: string;
  fontFamilyMedium: string;
  backgroundColor: string;
  secondaryBackgroundColor: string;
  textColor: string;
  secondaryTextColor: string;
  accentColor: string;
  accentTextColor: string;
  outlineColor: string;
}

interface SetUp {
  /** Required: without it, the form never opens. */
  key?: string;
  isFeedbackEnabled: boolean;
  form: readonly FormComponent[];
  theme?: BugReportTheme;
  userId?: string;
  metadata: Record<string, string>;
}

const setUp: SetUp = { isFeedbackEnabled: false, form: [], metadata: {} };
const openWindow = createWatchedValue<ReactNode>(null);

export const getBugReportSetUp = (): Readonly<SetUp> => setUp;

export const setBugReportFeedbackEnabled = (isEnabled: boolean) => {
  setUp.isFeedbackEnabled = isEnabled;
};
/** Adds a value to all later reports. */
export const setBugReportMetadata = (name: string, value: string) => {
  setUp.metadata[name] = value;
};
export const registerBugReportUser = (userId: string) => {
  setUp.userId = userId;
};
/** Also closes the form, with everything that the member has entered. */
export function unregisterBugReportUser() {
  delete setUp.userId;
  closeBugReport();
}
export const setBugReportForm = (form: readonly FormComponent[]) => {
  setUp.form = form;
};
export const setBugReportTheme = (theme: BugReportTheme) => {
  setUp.theme = theme;
};

let isListening = false;

export function startBugReports(key: string) {
  setUp.key = key;
  if (isListening) return;
  isListening = true;
  whenIdle(() => {
    import('./on-shake')
      .then(({ onShake }) => onShake(() => void openBugReport()))
      .catch(() => {
        isListening = false;
      });
  });
}

/** Opens the form, unless bug reports are off or it is already open. */
export async function openBugReport() {
  const mayOpen = () => setUp.key && setUp.theme && setUp.isFeedbackEnabled && !openWindow.get();
  if (!mayOpen()) return;
  // Without a network, this file may fail to load. The next shake tries again.
  const window = await import('./BugReportWindow').catch(() => undefined);
  if (window && mayOpen()) openWindow.set(createElement(window.BugReportWindow));
}

export const closeBugReport = () => openWindow.set(null);

/** Shows the form over all screens while it is open. */
export const BugReportHost = () => openWindow.useValue();
