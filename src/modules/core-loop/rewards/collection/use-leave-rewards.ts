import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useGetOnboardingV5Variant } from '~/shared/onboarding/use-onboarding-variant';
import { selectIsStreakTrigger } from '~/store/slices/core-loop';
import {
  selectDefaultMealsTreatmentCStep,
  selectIsFirstLog,
  setIsFirstLog,
} from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

import { goHome } from '../../go-home';
import { getScreenAfterRewards } from './screen-after-rewards';

/**
 * Returns a function that opens the next screen after a meal's rewards. It also sets `isFirstLog` to false.
 */
export function useLeaveRewards({ hasReward = true } = {}) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isFirstLog = useAppSelector(selectIsFirstLog);
  const isStreakTrigger = useAppSelector(selectIsStreakTrigger) ?? false;
  const { isFreemiumMember } = useFirebaseAuthContext();
  const next = getScreenAfterRewards({
    isFreemiumMember,
    isStreakTrigger: hasReward && isStreakTrigger,
    variant: useGetOnboardingV5Variant(),
    treatmentCStep: useAppSelector(selectDefaultMealsTreatmentCStep),
  });

  return () => {
    try {
      if (next === CoreLoopScreens.Home) goHome(navigation);
      else navigation.navigate(next);
      if (isFirstLog) dispatch(setIsFirstLog(false));
    } catch (cause) {
      sentryService.captureException({ title: 'Core-Loop Error', cause });
    }
  };
}
