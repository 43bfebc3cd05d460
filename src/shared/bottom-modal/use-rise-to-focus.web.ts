import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Calls `rise` when the keyboard focus reaches a hidden part of a lowered sheet. Otherwise, browsers would
 * scroll the sheet out of place.
 */
export function useRiseToFocus(layer: RefObject<View | null>, rise: () => void) {
  const onScrolledAway = useEffectEvent(rise);
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    const putBack = ({ target }: Event) => {
      const scrolled = target as HTMLElement;
      if (scrolled.parentElement !== element || scrolled.scrollTop === 0) return;
      scrolled.scrollTop = 0;
      onScrolledAway();
    };
    // Scroll events don't bubble, so the listener uses the capture phase.
    element.addEventListener('scroll', putBack, true);
    return () => element.removeEventListener('scroll', putBack, true);
  }, [layer]);
}
