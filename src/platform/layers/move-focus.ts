import { AccessibilityInfo, type View } from 'react-native';

/** Takes the screen reader to a layer that has opened over the others. */
export function moveFocus(layer: View, _onEscape: () => void): () => void {
  AccessibilityInfo.sendAccessibilityEvent(layer, 'focus');
  return () => undefined;
}

/** A phone finds the way back by itself. */
export const returnFocusToScreen = () => undefined;
