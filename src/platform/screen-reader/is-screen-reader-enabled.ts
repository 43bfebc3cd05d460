import { AccessibilityInfo } from 'react-native';

let isEnabled = false;
AccessibilityInfo.isScreenReaderEnabled().then(
  (answer) => {
    isEnabled = answer;
  },
  () => undefined,
);

/** Whether a screen reader was on when the app started. */
export const isScreenReaderEnabled = () => isEnabled;
