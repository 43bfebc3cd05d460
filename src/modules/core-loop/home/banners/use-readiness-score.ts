import { isToday } from 'date-fns';
import { useCallback } from 'react';

import { selectLastSeenReadinessScoreForToday } from '~/store/slices/core-loop';
import { selectHasSeenReadinessScoreOnboarding } from '~/store/slices/onboarding';
import { useAppSelector } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';
import { AppNavigators, ReadinessScoreScreens, useAppNavigation } from '~/utils/navigation';

/** Whether the member has opened the readiness score from its banner today. */
export function useHasSeenReadinessScoreToday(): boolean {
  const lastSeen = useAppSelector(selectLastSeenReadinessScoreForToday);
  return lastSeen !== undefined && isToday(newDateWithArgs(lastSeen));
}

/**
 * Returns a function that opens the readiness score, or its introduction until the member has finished that.
 */
export function useNavigateToReadinessScore() {
  const navigation = useAppNavigation();
  const hasSeenOnboarding = useAppSelector(selectHasSeenReadinessScoreOnboarding);
  return useCallback(
    ({ origin }: { origin: string }) => {
      if (hasSeenOnboarding) {
        const screen = ReadinessScoreScreens.ReadinessScore;
        navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen, params: { origin } });
      } else navigation.navigate(ReadinessScoreScreens.ReadinessScoreOnboarding, { origin });
    },
    [navigation, hasSeenOnboarding],
  );
}
