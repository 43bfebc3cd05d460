import { useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { useTypicalDietDays } from './use-typical-diet-days';

/**
 * Returns a function that opens the introduction to meal logging if the member hasn't seen it and has days left to
 * log their usual diet. It returns whether it opened the introduction.
 */
export function useOpenLoggingIntroduction(): () => boolean {
  const navigation = useAppNavigation();
  const daysRemaining = useTypicalDietDays();
  const hasSeenStory = useAppSelector((state) => state.journal.hasViewedLogTypicalDiet);
  return useCallback(() => {
    if (daysRemaining <= 0 || hasSeenStory) return false;
    analyticsService.track({ type: 'first_time_logging_onboarding', option: 'opened' });
    navigation.navigate('FirstTimeLoggingOnboarding', { daysRemaining });
    return true;
  }, [daysRemaining, hasSeenStory, navigation]);
}
