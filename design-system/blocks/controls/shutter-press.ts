import type { PressableProps } from 'react-native';

import { isWithoutTouch } from '../../base/use-unhurried-press';

const ANYWHERE = 10_000;

/**
 * Returns props for a shutter button. They take a photo only after presses without a touch, such as from a
 * screen reader. For touches, the button must take the photo in `onPressOut`. This works even if the finger has
 * moved away.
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
