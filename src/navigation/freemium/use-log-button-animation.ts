import { useMemo } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { triggerSoftHaptic } from '~/platform/haptics';

const WAIT_MS = 1500;
const STEP_MS = 300;
const GROWN = 1.2;

/** Makes the button pulse twice, pause and start again. Each pulse begins with soft haptic feedback. */
export function useLogButtonAnimation() {
  return useMemo(() => {
    const scale = new Animated.Value(1);
    let isRunning = false;

    const step = (toValue: number, easing: (value: number) => number) =>
      Animated.timing(scale, { toValue, easing, duration: STEP_MS, useNativeDriver: Platform.OS !== 'web' });
    const shrink = () => step(1, Easing.inOut(Easing.cubic));

    const run = (animation: Animated.CompositeAnimation, next: () => void) =>
      animation.start(({ finished }) => finished && isRunning && next());

    function beat() {
      scale.setValue(1);
      triggerSoftHaptic();
      run(Animated.sequence([step(GROWN, Easing.out(Easing.cubic)), shrink()]), beatAgain);
    }
    function beatAgain() {
      triggerSoftHaptic();
      run(Animated.sequence([step(GROWN, Easing.inOut(Easing.cubic)), shrink()]), wait);
    }
    function wait() {
      run(Animated.delay(WAIT_MS), beat);
    }

    return {
      animatedStyles: { transform: [{ scale }] },
      startAnimation: () => {
        if (isRunning) return;
        isRunning = true;
        wait();
      },
      stopAnimation: () => {
        isRunning = false;
        scale.stopAnimation();
      },
    };
  }, []);
}
