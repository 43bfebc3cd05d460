import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { planningApi, planningTagTypes } from '~/services/planning/client';
import { planningEndpoints } from '~/services/planning/endpoints';
import { areServingsChanging } from '~/shared/planning/planned-servings';
import type { RootState } from '~/store/root-reducer';
import { useAppNavigation } from '~/utils/navigation';
import { getPlanStartDate } from '~/utils/weeks';

const FRESH_FOR_MS = 60_000;

const { planByDate, planScore } = planningTagTypes;

/**
 * Loads the plan again if it is older than a minute, when the member opens the screen or returns to the app.
 * They may have changed the plan on another phone.
 *
 * Without this, the old plan would stay in the cache for as long as the home tab uses it.
 */
export function useFreshPlan(weekOffset: number) {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const startDate = getPlanStartDate(weekOffset);

  const refresh = useCallback(() => {
    const week = planningEndpoints.endpoints.getPlanByStartDate.select({ startDate })(getState());
    const isOld = Date.now() - (week.fulfilledTimeStamp ?? Infinity) > FRESH_FOR_MS;
    // Servings that the member has just changed aren't saved yet. Loading the plan now would show the old
    // ones.
    if (isOld && !areServingsChanging()) dispatch(planningApi.util.invalidateTags([planByDate, planScore]));
  }, [dispatch, getState, startDate]);

  useFocusEffect(refresh);
  useAppStateEffect({ onForeground: () => navigation.isFocused() && refresh() });
}
