import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** For a screen that makes way by itself: once it is time, and the member sees the screen. */
export function useLeadOn(isTime: boolean, leadOn: () => void) {
  const isInView = useIsFocused();
  const go = useEffectEvent(leadOn);
  useEffect(() => {
    if (isTime && isInView) go();
  }, [isTime, isInView]);
}
