import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

/** A browser scrolls a lowered sheet off its place to show what the keyboard has reached in it. It rises instead. */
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
    // It doesn't bubble.
    element.addEventListener('scroll', putBack, true);
    return () => element.removeEventListener('scroll', putBack, true);
  }, [layer]);
}
