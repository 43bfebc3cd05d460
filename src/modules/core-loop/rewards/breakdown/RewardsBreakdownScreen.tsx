import { DSScreen } from 'design-system';
import { useState } from 'react';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { usePhotoAt } from '~/shared/photo-sources/use-photo-at';
import { CoreLoopScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { useLeaveRewards } from '../collection/use-leave-rewards';
import { MealBreakdownFragment } from './MealBreakdownFragment';
import { MealBreakdownFragmentEntrance } from './MealBreakdownFragmentEntrance';
import { MindfulEatingFragment } from './MindfulEatingFragment';
import { MindfulEatingFragmentExit } from './MindfulEatingFragmentExit';
import { useMealReward } from './use-meal-reward';

/**
 * Shows the rewards for a logged meal: first those for logging it, then those for its score and nutrition.
 */
export function RewardsBreakdownScreen() {
  const navigation = useAppNavigation();
  const { mealScore, mealImageSource, hasReward = true } = useAppRoute<'RewardsBreakdown'>().params ?? {};
  const photo = usePhotoAt(mealImageSource);
  const reward = useMealReward(hasReward);
  const leadOn = useLeaveRewards({ hasReward });
  const [hasJumped, setHasJumped] = useState(false);
  const [isMindfulEatingGone, setIsMindfulEatingGone] = useState(false);
  useTrackFreemiumAppScreenView(CoreLoopScreens.RewardsBreakdown);

  return (
    <DSScreen backgroundColor="surfaceSecondary" scrollDisabled horizontalPadding={false} disableInsets>
      {isMindfulEatingGone ? null : (
        <MindfulEatingFragmentExit
          shouldTriggerAnimation={hasJumped}
          delay={450}
          onComplete={() => setIsMindfulEatingGone(true)}
        >
          <MindfulEatingFragment
            currency={reward.mindfulEatingBonus}
            onAnimationComplete={() => setHasJumped(true)}
          />
        </MindfulEatingFragmentExit>
      )}
      <MealBreakdownFragmentEntrance shouldTriggerAnimation={hasJumped} delay={650}>
        <MealBreakdownFragment
          reward={reward}
          mealScore={mealScore}
          mealImageSource={photo}
          // Without a reward, there are no beans to collect: skip that screen.
          onContinue={hasReward ? () => navigation.navigate(CoreLoopScreens.RewardsCollection) : leadOn}
        />
      </MealBreakdownFragmentEntrance>
    </DSScreen>
  );
}
