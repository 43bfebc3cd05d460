import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `leadOn` as soon as `isTime` is true and the screen is in view. For screens that close or continue by
 * themselves.
 */
export function useCallWhenInView(isTime: boolean, leadOn: () => void) {
  const isInView = useIsFocused();
  const go = useEffectEvent(leadOn);
  useEffect(() => {
    if (isTime && isInView) go();
  }, [isTime, isInView]);
}
