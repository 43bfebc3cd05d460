import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

const hidden = { height: 0, isVisible: false };

/** The on-screen keyboard, in points. A browser makes room for it by itself and reports none. */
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
