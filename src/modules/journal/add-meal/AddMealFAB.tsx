import { useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { FAB } from '~/shared/diary/FAB';
import { useFindFastEnd } from '~/shared/diary/use-find-fast-end';
import { useTypicalDietDays } from '~/shared/diary/use-typical-diet-days';
import { setFastingWarningModalTime } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { startMealOnViewedDay } from './start-meal';

interface Props {
  date: Date;
  extraMarginBottom: number;
}

/**
 * The button that adds a meal. During a fast, it shows a warning first. Members who are new to meal logging
 * get an introduction.
 */
export function AddMealFAB({ date, extraMarginBottom }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const daysRemaining = useTypicalDietDays();
  const hasSeenStory = useAppSelector((state) => state.journal.hasViewedLogTypicalDiet);
  const findFastEnd = useFindFastEnd(date);

  const addMeal = useCallback(
    (time: Date) => {
      const fastEnd = findFastEnd(time);
      if (fastEnd) dispatch(setFastingWarningModalTime(fastEnd.toISOString()));
      else if (daysRemaining > 0 && !hasSeenStory) {
        analyticsService.track({ type: 'first_time_logging_onboarding', option: 'opened' });
        navigation.navigate('FirstTimeLoggingOnboarding', { daysRemaining });
      } else dispatch(startMealOnViewedDay());
    },
    [daysRemaining, dispatch, findFastEnd, hasSeenStory, navigation],
  );
  return <FAB onPress={addMeal} extraMarginBottom={extraMarginBottom} />;
}
