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

/** About as many as a screen shows. Whoever scrolls to the others waits for none of them. */
const LAST_TO_WAIT = 12;

interface Props extends ViewProps {
  /** With the place among its neighbours, counted from 1, it makes them come one after another. */
  delayType?: keyof typeof delaySteps;
  mountOrder?: number;
  /** How far below its place it begins. */
  fromOffsetY?: number;
}

/** Lets its content appear gently when it is first shown. */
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
