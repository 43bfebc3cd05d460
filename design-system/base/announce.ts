import { AccessibilityInfo } from 'react-native';

/** Makes screen readers say `text`, for example when something has changed on the screen. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
