import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

const hidden = { height: 0, isVisible: false };

/**
 * Whether the on-screen keyboard is open, and its height in points. Always closed in browsers, which make
 * room for it themselves.
 */
export function useKeyboardState() {
  const [state, setState] = useState(hidden);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setState({ height: endCoordinates.height, isVisible: true }),
      ),
      Keyboard.addListener('keyboardDidHide', () => setState(hidden)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return state;
}
