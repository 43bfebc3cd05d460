import { Moving } from 'design-system';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import { useWhenTrue } from 'design-system/motion/use-when-true';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerLightHaptic } from '~/platform/haptics';
import { CoreLoopArtboardNames, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';

import { HapticRiveAnimation } from '../HapticRiveAnimation';
import { activate, lightUp, PEAK_MS } from './food-motion';
import { FoodHighlight } from './FoodHighlight';

/** Rewards with this rating have an animation around each food, not around the card. */
const FOOD_CELEBRATION_RATING = 2;

interface Props {
  rewardRating: number;
  delay: number;
  isStarted: boolean;
  children: ReactNode;
}

/** Animates a food while it lights up. */
export function FoodItemActivate({ rewardRating, delay, isStarted, children }: Props) {
  const celebration = useRef<RiveAnimationHandle>(null);
  const hasReachedPeak = useMomentsPassed([delay + PEAK_MS], isStarted) === 1;
  useWhenTrue(hasReachedPeak, () => {
    celebration.current?.setInputState(STATE_MACHINE, 'rewardRating', rewardRating);
    triggerLightHaptic();
  });

  return (
    <Moving motion={activate} delay={delay} isStarted={isStarted}>
      {children}
      <Moving motion={lightUp} delay={delay} isStarted={isStarted} style={styles.overlay}>
        <FoodHighlight />
      </Moving>
      {rewardRating === FOOD_CELEBRATION_RATING ? (
        <View style={styles.celebration}>
          <HapticRiveAnimation
            ref={celebration}
            modelName={RiveModelNames.CoreLoop}
            artboardName={CoreLoopArtboardNames.IngredientFeedback}
            style={StyleSheet.absoluteFill}
          />
        </View>
      ) : null}
    </Moving>
  );
}

const styles = StyleSheet.create({
  celebration: { inset: '-20%', pointerEvents: 'none', position: 'absolute' },
  overlay: { inset: 0, pointerEvents: 'none', position: 'absolute' },
});
