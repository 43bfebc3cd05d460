import { AccessibilityInfo } from 'react-native';

/** Tells those who listen what others see happen. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
