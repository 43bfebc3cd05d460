import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const remember = (isEnabled: boolean) => {
  isReduced = isEnabled;
};

void AccessibilityInfo.isReduceMotionEnabled().then(remember);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** Whether the member asked the phone for less motion. */
export const prefersReducedMotion = () => isReduced;
