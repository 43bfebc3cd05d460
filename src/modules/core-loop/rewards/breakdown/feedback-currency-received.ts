import { triggerLightHaptic, triggerMediumHaptic } from '~/platform/haptics';
import { STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';

/** From so many beans on, the counter makes more of it. */
const MANY_BEANS = 25;

export function feedbackCurrencyRecieved(amount: number, beanCounter: RiveAnimationHandle | null) {
  const areMany = amount >= MANY_BEANS;
  beanCounter?.fireState(STATE_MACHINE, areMany ? 'threeCircles' : 'twoCircles');
  if (areMany) triggerMediumHaptic();
  else triggerLightHaptic();
}
