import type { ViewProps } from 'react-native';

import { Moving } from './Moving';
import {
  AnimationDurationOnMount,
  TimingDelayIncrementForHomeScreenItem,
  TimingDelayIncrementForListItem,
  TimingDelayIncrementForScreenItem,
} from './timings';

const delaySteps = {
  'list-item': TimingDelayIncrementForListItem,
  'screen-item': TimingDelayIncrementForScreenItem,
  'home-screen-item': TimingDelayIncrementForHomeScreenItem,
} as const;

/**
 * Items after this place appear without a delay. A screen shows about this many, so members see the others
 * only when they scroll.
 */
const LAST_TO_WAIT = 12;

interface Props extends ViewProps {
  /**
   * Makes neighbouring items appear one after another. `mountOrder` is the item's place among them, counted
   * from 1.
   */
  delayType?: keyof typeof delaySteps;
  mountOrder?: number;
  /** How far below its final place the content starts, in points. */
  fromOffsetY?: number;
}

/** Fades its content in when it is mounted. */
export function FadeIn({ delayType = 'list-item', mountOrder = 1, fromOffsetY = 0, ...props }: Props) {
  const placesToWait = mountOrder > LAST_TO_WAIT ? 0 : mountOrder - 1;
  const lasts = AnimationDurationOnMount;
  return (
    <Moving
      {...props}
      motion={{
        opacity: [0, { to: 1, lasts }],
        ...(fromOffsetY && { translateY: [fromOffsetY, { to: 0, lasts }] }),
      }}
      delay={placesToWait * delaySteps[delayType]}
    />
  );
}
