import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/**
 * Returns the ref for a row of filters that begins with the chosen ones. When these change, even on another
 * screen, the row scrolls back to its start.
 */
export function useChosenInView(chosen: readonly string[]) {
  const row = useRef<ScrollView>(null);
  const names = chosen.join();
  const shownNames = useRef(names);
  useFocusEffect(
    useCallback(() => {
      if (shownNames.current === names) return;
      // Browsers can't scroll the row while another screen hides it.
      return afterInteractions(() => {
        shownNames.current = names;
        row.current?.scrollTo({ x: 0, animated: !prefersReducedMotion() });
      });
    }, [names]),
  );
  return row;
}
