import { DSScreen } from 'design-system';
import { useState } from 'react';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { usePhotoAt } from '~/shared/photo-sources/use-photo-at';
import { CoreLoopScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { goHome } from '../../go-home';
import { MealBreakdownFragment } from './MealBreakdownFragment';
import { MealBreakdownFragmentEntrance } from './MealBreakdownFragmentEntrance';
import { MindfulEatingFragment } from './MindfulEatingFragment';
import { MindfulEatingFragmentExit } from './MindfulEatingFragmentExit';

/** Celebrates a logged meal: first that it was logged, then what was in it. */
export function RewardsBreakdownScreen() {
  const navigation = useAppNavigation();
  const { mealScore, mealImageSource } = useAppRoute<'RewardsBreakdown'>().params ?? {};
  const photo = usePhotoAt(mealImageSource);
  const { isFreemiumMember } = useFirebaseAuthContext();
  const [hasJumped, setHasJumped] = useState(false);
  const [isMindfulEatingGone, setIsMindfulEatingGone] = useState(false);
  useTrackFreemiumAppScreenView(CoreLoopScreens.RewardsBreakdown);

  const showCollection = () => navigation.navigate(CoreLoopScreens.RewardsCollection);
  // The screen below would log the meal a second time.
  useHardwareBack(() => {
    if (isFreemiumMember) goHome(navigation);
    else showCollection();
    return true;
  });

  return (
    <DSScreen backgroundColor="surfaceSecondary" scrollDisabled horizontalPadding={false} disableInsets>
      {isMindfulEatingGone ? null : (
        <MindfulEatingFragmentExit
          shouldTriggerAnimation={hasJumped}
          delay={450}
          onComplete={() => setIsMindfulEatingGone(true)}
        >
          <MindfulEatingFragment onAnimationComplete={() => setHasJumped(true)} />
        </MindfulEatingFragmentExit>
      )}
      <MealBreakdownFragmentEntrance shouldTriggerAnimation={hasJumped} delay={650}>
        <MealBreakdownFragment mealScore={mealScore} mealImageSource={photo} onContinue={showCollection} />
      </MealBreakdownFragmentEntrance>
    </DSScreen>
  );
}
