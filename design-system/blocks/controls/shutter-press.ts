import type { PressableProps } from 'react-native';

import { isWithoutTouch } from '../../base/use-unhurried-press';

const ANYWHERE = 10_000;

/**
 * Returns props for a shutter button. The button itself must take the photo in `onPressOut`, so that it works
 * even if the finger has moved away. These props take it for presses without a touch, such as from a screen
 * reader.
 */
export const pressShutter = (takePhoto: () => void): PressableProps => ({
  accessibilityRole: 'button',
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: takePhoto,
  // Without this, a finger that leaves the button and comes back would take two photos.
  pressRetentionOffset: ANYWHERE,
  onPress: (event) => {
    if (isWithoutTouch(event)) takePhoto();
  },
});
