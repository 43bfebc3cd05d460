import type { ViewProps } from 'react-native';

import type { Curve } from '../tokens/motion';

interface Step {
  to: number;
  /** Milliseconds. */
  lasts: number;
  curve?: Curve;
}

/** Where something begins, and where it goes from there. */
export type Track = readonly [from: number, ...steps: Step[]];

/** Distances are in points, turns about the vertical axis in degrees. */
export interface Motion {
  opacity?: Track;
  translateX?: Track;
  translateY?: Track;
  turn?: Track;
  scale?: Track;
}

export interface MovingProps extends ViewProps {
  /** It plays as it was when first drawn. */
  motion: Motion;
  /** Begins again whenever it has come to its end. */
  isEndless?: boolean;
  /** Milliseconds before it begins. */
  delay?: number;
  /** Holds the beginning until this turns true, and goes back there when it turns false. */
  isStarted?: boolean;
}

export const DEFAULT_CURVE: Curve = [0.45, 0, 0.55, 1];

export const endOf = ([from, ...steps]: Track) => steps.at(-1)?.to ?? from;

/** Straight to the end, for people who want less motion. */
export const withoutWay = (track: Track): Track => [track[0], { to: endOf(track), lasts: 0 }];
