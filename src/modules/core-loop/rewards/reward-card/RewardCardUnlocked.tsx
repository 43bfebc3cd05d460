import { DSBorderRadius, DSColors, DSGrid, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import { useWhenTrue } from 'design-system/motion/use-when-true';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerHeavyHaptic } from '~/platform/haptics';
import { CoreLoopArtboardNames, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { useAnimationEvent } from '../use-animation-event';

import { HapticRiveAnimation } from '../HapticRiveAnimation';
import { ACTIVATE_MS, ENTER_MS as FOOD_ENTER_MS, STAGGER_MS } from './food-motion';
import { getDisplayedItems, type FoodItem } from './get-displayed-items';
import { RewardCardFoodItem } from './RewardCardFoodItem';
import { RewardCardHeader } from './RewardCardHeader';

const ENTER_MS = 217;
const PAUSE_MS = 167;
const LEAST_CELEBRATED_RATING = 3;
/** If the celebration doesn't report its end within this time, the next card appears anyway. */
const CELEBRATION_LIMIT_MS = 3000;

const enter: Motion = {
  opacity: [0, { to: 1, lasts: 167 }],
  translateY: [-30, { to: 0, lasts: ENTER_MS, curve: [0.15, 0, 0.15, 1] }],
};
const dropIn: Motion = {
  translateY: [
    -140,
    { to: 8, lasts: 217, curve: [0.18, 0.39, 0.67, 1] },
    { to: 0, lasts: 100, curve: [0.33, 0, 0.67, 1] },
  ],
};

/**
 * Returns three moments, in milliseconds: when the card has entered, when its foods start to light up, and
 * when the last one has finished.
 */
function getAnimationTimes(foodItems: readonly FoodItem[]) {
  const { lastAnimatedItemIndex } = getDisplayedItems(foodItems, false);
  const untilLastStarts = Math.max(0, lastAnimatedItemIndex) * STAGGER_MS;
  const activation = ENTER_MS + untilLastStarts + FOOD_ENTER_MS + PAUSE_MS;
  return [ENTER_MS, activation, activation + untilLastStarts + ACTIVATE_MS];
}

interface Props {
  title: string;
  subtitle: string;
  foodItems: readonly FoodItem[];
  rewardRating?: number;
  onAnimationComplete: () => void;
  playEdgeAnimation?: () => void;
}

/** A card for an unlocked reward. Its foods drop in and light up, then a good rating is celebrated. */
export function RewardCardUnlocked({
  title,
  subtitle,
  foodItems,
  rewardRating = 1,
  onAnimationComplete,
  playEdgeAnimation,
}: Props) {
  const celebration = useRef<RiveAnimationHandle>(null);
  const [isCelebrated, setIsCelebrated] = useState(false);
  const deservesCelebration = rewardRating >= LEAST_CELEBRATED_RATING;

  // Uses timers instead of waiting for the animations of the foods. So the card finishes even if the member
  // opens the other foods.
  const timesPassed = useMomentsPassed(getAnimationTimes(foodItems));
  const hasEntered = timesPassed >= 1;
  const isActivating = timesPassed >= 2;
  const isActivated = timesPassed >= 3;

  useWhenTrue(hasEntered, triggerHeavyHaptic);
  useWhenTrue(isActivated, () =>
    celebration.current?.setInputState(STATE_MACHINE, 'rewardRating', rewardRating),
  );
  const finishOnEvent = useAnimationEvent({
    name: 'hasFinished',
    onEvent: () => setIsCelebrated(true),
    limit: CELEBRATION_LIMIT_MS,
    isAwaited: isActivated && deservesCelebration,
  });
  useWhenTrue(isActivated && (isCelebrated || !deservesCelebration), onAnimationComplete);

  return (
    <Moving motion={enter} style={styles.card}>
      <RewardCardHeader title={title} subtitle={subtitle} />
      <Moving motion={dropIn} delay={33} isStarted={hasEntered} style={styles.foods}>
        <RewardCardFoodItem
          foodItems={foodItems}
          rewardRating={rewardRating}
          hasCardEntered={hasEntered}
          isActivating={isActivating}
        />
      </Moving>
      {deservesCelebration ? (
        <View style={styles.celebration}>
          <HapticRiveAnimation
            ref={celebration}
            modelName={RiveModelNames.CoreLoop}
            artboardName={CoreLoopArtboardNames.StreakFeedback}
            style={StyleSheet.absoluteFill}
            onRiveEventReceived={(event) => {
              if (event.name === 'hasReachedPeak' && rewardRating > LEAST_CELEBRATED_RATING) {
                playEdgeAnimation?.();
              }
              finishOnEvent(event);
            }}
          />
        </View>
      ) : null}
    </Moving>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[4],
    paddingTop: DSGrid[16],
  },
  celebration: {
    bottom: -DSGrid[24],
    height: 120,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  foods: { width: '100%' },
});
