import { useState, type ComponentProps } from 'react';

import { triggerHeavyHaptic, triggerLightHaptic, triggerMediumHaptic } from '~/platform/haptics';
import { RiveAnimation } from '~/shared/animation/RiveAnimation';

const haptics: Readonly<Record<string, () => void>> = {
  hapticLight: triggerLightHaptic,
  hapticMedium: triggerMediumHaptic,
  hapticHeavy: triggerHeavyHaptic,
};

/** An animation with haptic feedback, which removes itself when it has finished. */
export function HapticRiveAnimation({ onRiveEventReceived, ...props }: ComponentProps<typeof RiveAnimation>) {
  const [isFinished, setIsFinished] = useState(false);
  if (isFinished) return null;
  return (
    <RiveAnimation
      {...props}
      onRiveEventReceived={(event) => {
        onRiveEventReceived?.(event);
        if (event.name === 'hasFinished') setIsFinished(true);
        haptics[event.name]?.();
      }}
    />
  );
}
