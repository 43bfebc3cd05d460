import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { listenForBack } from './listen-for-back';

/**
 * Answers the phone's and the browser's back button while the caller is shown: true when it did something about
 * the press, false to leave it to whoever listened before. The last to listen is asked first.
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
