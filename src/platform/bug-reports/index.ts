import { createElement, type ReactNode } from 'react';

import { whenIdle } from '~/platform/idle/when-idle';
import { createWatchedValue } from '~/platform/watched-value/watched-value';

// A small service of our own: whoever shakes the phone gets the form that the app has handed over, and the report
// arrives with all that the app has told about the reporter and the screen.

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
  /** Nothing can be reported without it. */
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
/** Goes with every later report. */
export const setBugReportMetadata = (name: string, value: string) => {
  setUp.metadata[name] = value;
};
export const registerBugReportUser = (userId: string) => {
  setUp.userId = userId;
};
/** Also takes away what they had begun to write. */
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

/** Opens the form, where problems may be reported. */
export async function openBugReport() {
  const mayOpen = () => setUp.key && setUp.theme && setUp.isFeedbackEnabled && !openWindow.get();
  if (!mayOpen()) return;
  // Without a network it may not arrive: the next shake tries anew.
  const window = await import('./BugReportWindow').catch(() => undefined);
  if (window && mayOpen()) openWindow.set(createElement(window.BugReportWindow));
}

export const closeBugReport = () => openWindow.set(null);

/** Where the form shows, over all screens. */
export const BugReportHost = () => openWindow.useValue();
