import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const remember = (isEnabled: boolean) => {
  isReduced = isEnabled;
};

void AccessibilityInfo.isReduceMotionEnabled().then(remember);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** Whether the member has asked for less motion in the phone's settings. */
export const prefersReducedMotion = () => isReduced;
