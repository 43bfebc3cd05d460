import type { PressableProps } from 'react-native';

import { isWithoutTouch } from '../../base/use-unhurried-press';

const ANYWHERE = 10_000;

/** A shutter takes the photo when the finger leaves, wherever it has moved meanwhile. Others press without a finger. */
export const pressShutter = (takePhoto: () => void): PressableProps => ({
  accessibilityRole: 'button',
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: takePhoto,
  // The touch stays the button's: leaving and coming back would count as two.
  pressRetentionOffset: ANYWHERE,
  onPress: (event) => {
    if (isWithoutTouch(event)) takePhoto();
  },
});
