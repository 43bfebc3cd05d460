import { triggerLightHaptic, triggerMediumHaptic } from '~/platform/haptics';
import { STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';

/** From this number of beans, the animation and the haptic feedback are stronger. */
const MANY_BEANS = 25;

export function feedbackCurrencyRecieved(amount: number, beanCounter: RiveAnimationHandle | null) {
  const areMany = amount >= MANY_BEANS;
  beanCounter?.fireState(STATE_MACHINE, areMany ? 'threeCircles' : 'twoCircles');
  if (areMany) triggerMediumHaptic();
  else triggerLightHaptic();
}
