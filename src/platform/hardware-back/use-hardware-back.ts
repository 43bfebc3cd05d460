import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { listenForBack } from './listen-for-back';

/**
 * Handles the back button of the phone or the browser while the caller is mounted and its screen is in front.
 * `onBack` returns true if it has handled the press, or false to leave it to earlier listeners. The newest
 * listener is called first.
 */
export function useHardwareBack(onBack: () => boolean) {
  const screen = use(NavigationContext);
  const answer = useEffectEvent(onBack);

  useEffect(
    () =>
      listenForBack(() => {
        const isUnderAnotherScreen = screen?.isFocused() === false;
        return !isUnderAnotherScreen && answer();
      }),
    [screen],
  );
}
