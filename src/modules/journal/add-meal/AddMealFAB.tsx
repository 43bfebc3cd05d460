import { max } from 'date-fns';
import { useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { getCurrentFastingSetMealDetails, getFastEnd } from '~/domain/set-meals/logged-set-meals';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { FAB } from '~/shared/diary/FAB';
import { useTypicalDietDays } from '~/shared/diary/use-typical-diet-days';
import { useSetMeals } from '~/shared/test-programme/timeline/use-meals-and-blood-tests';
import { setFastingWarningModalTime } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { startMealOnViewedDay } from './start-meal';

interface Props {
  date: Date;
  extraMarginBottom: number;
}

/** What adding a meal means at that moment. */
export function AddMealFAB({ date, extraMarginBottom }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const daysRemaining = useTypicalDietDays();
  const hasSeenStory = useAppSelector((state) => state.journal.hasViewedLogTypicalDiet);

  // After these a fast runs, or ran a moment ago.
  const { fastingSetMealDetails } = useSetMeals(date, useGetMealsForDateQuery(date).currentData);

  const addMeal = useCallback(
    (time: Date) => {
      // Whoever eats the test lunch early still has the fast after breakfast, too.
      const fastEnds = getCurrentFastingSetMealDetails(fastingSetMealDetails, time).map(getFastEnd);
      if (fastEnds.length > 0) dispatch(setFastingWarningModalTime(max(fastEnds).toISOString()));
      else if (daysRemaining > 0 && !hasSeenStory) {
        analyticsService.track({ type: 'first_time_logging_onboarding', option: 'opened' });
        navigation.navigate('FirstTimeLoggingOnboarding', { daysRemaining });
      } else dispatch(startMealOnViewedDay());
    },
    [daysRemaining, dispatch, fastingSetMealDetails, hasSeenStory, navigation],
  );
  return <FAB onPress={addMeal} extraMarginBottom={extraMarginBottom} />;
}
