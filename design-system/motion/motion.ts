import type { ViewProps } from 'react-native';

import type { Curve } from '../tokens/motion';

interface Step {
  to: number;
  /** Milliseconds. */
  lasts: number;
  curve?: Curve;
}

/** The initial value, followed by the steps of the animation. */
export type Track = readonly [from: number, ...steps: Step[]];

/** Distances are in points. `turn` is a rotation about the vertical axis, in degrees. */
export interface Motion {
  opacity?: Track;
  translateX?: Track;
  translateY?: Track;
  turn?: Track;
  scale?: Track;
}

export interface MovingProps extends ViewProps {
  /** Later changes have no effect. */
  motion: Motion;
  /** If true, the animation repeats without end. */
  isEndless?: boolean;
  /** Milliseconds before the animation starts. */
  delay?: number;
  /**
   * The animation starts when this turns true, and goes back to its beginning when this turns false. Default:
   * true.
   */
  isStarted?: boolean;
}

export const DEFAULT_CURVE: Curve = [0.45, 0, 0.55, 1];

export const endOf = ([from, ...steps]: Track) => steps.at(-1)?.to ?? from;

/** Returns a track that jumps straight to the end. */
export const jumpToEnd = (track: Track): Track => [track[0], { to: endOf(track), lasts: 0 }];
