import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** For a row of filters that begins with those that are chosen: it goes back there whenever they have changed, also on a screen above. */
export function useChosenInView(chosen: readonly string[]) {
  const row = useRef<ScrollView>(null);
  const names = chosen.join();
  const isFocused = useIsFocused();
  useEffect(() => row.current?.scrollTo({ x: 0, animated: !prefersReducedMotion() }), [names, isFocused]);
  return row;
}
