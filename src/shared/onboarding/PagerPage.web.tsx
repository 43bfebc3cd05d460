import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { StyleSheet, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { TURN_CURVE, TURN_MS, type PagerPageProps } from './page-turn';

/** The browser slides it beside the script, which has the next page to draw. */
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
    // A page that leaves is hidden at the end of its way.
    transitionProperty: 'transform, visibility',
    transitionDuration: `${TURN_MS}ms`,
    transitionTimingFunction: `cubic-bezier(${TURN_CURVE.join()})`,
  } as ViewStyle,
});
