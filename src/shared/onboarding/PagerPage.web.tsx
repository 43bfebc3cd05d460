import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { StyleSheet, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { TURN_CURVE, TURN_MS, type PagerPageProps } from './page-turn';

/** Slides a page with a CSS transition, so that JavaScript can render the next page at the same time. */
export function PagerPage({ place, children }: PagerPageProps) {
  return (
    <StoryPageFrame
      isCurrent={place === 0}
      style={[styles.page, !prefersReducedMotion() && styles.turning, places[place]]}
    >
      {children}
    </StoryPageFrame>
  );
}

const at = (share: number, visibility: string) =>
  ({ transform: [{ translateX: `${share}%` }], visibility }) as ViewStyle;

const places: Record<number, ViewStyle> = StyleSheet.create({
  [-1]: at(-100, 'hidden'),
  0: at(0, 'visible'),
  1: at(100, 'hidden'),
});

const styles = StyleSheet.create({
  page: StyleSheet.absoluteFill,
  turning: {
    // With `visibility`, a page that leaves stays visible until the end of the transition.
    transitionProperty: 'transform, visibility',
    transitionDuration: `${TURN_MS}ms`,
    transitionTimingFunction: `cubic-bezier(${TURN_CURVE.join()})`,
  } as ViewStyle,
});
