import { AccessibilityInfo, type View } from 'react-native';

/** Moves the screen reader to a layer that has opened over the others. */
export function moveFocus(layer: View, _onEscape: () => void): () => void {
  AccessibilityInfo.sendAccessibilityEvent(layer, 'focus');
  return () => undefined;
}

/** Does nothing: phones move the screen reader back themselves. */
export const returnFocusToScreen = () => undefined;
