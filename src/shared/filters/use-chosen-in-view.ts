import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** For a row of filters that begins with those that are chosen: it goes back there whenever they have changed, also on a screen above. */
export function useChosenInView(chosen: readonly string[]) {
  const row = useRef<ScrollView>(null);
  const names = chosen.join();
  const shownNames = useRef(names);
  useFocusEffect(
    useCallback(() => {
      if (shownNames.current === names) return;
      // A browser scrolls nothing that still lies hidden below another screen.
      return afterInteractions(() => {
        shownNames.current = names;
        row.current?.scrollTo({ x: 0, animated: !prefersReducedMotion() });
      });
    }, [names]),
  );
  return row;
}
