import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** For a row of filters that begins with those that are chosen: it goes back there whenever they change. */
export function useChosenInView(chosen: readonly string[]) {
  const row = useRef<ScrollView>(null);
  const names = chosen.join();
  useEffect(() => row.current?.scrollTo({ x: 0, animated: !prefersReducedMotion() }), [names]);
  return row;
}
