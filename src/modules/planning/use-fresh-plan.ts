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
 * Who plans on one phone shops with another: the plan is read anew when the member comes to a screen that shows it, or
 * back to the app. By itself it would stay as it was for as long as the home tab shows what is planned.
 */
export function useFreshPlan(weekOffset: number) {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const startDate = getPlanStartDate(weekOffset);

  const refresh = useCallback(() => {
    const week = planningEndpoints.endpoints.getPlanByStartDate.select({ startDate })(getState());
    const isOld = Date.now() - (week.fulfilledTimeStamp ?? Infinity) > FRESH_FOR_MS;
    // What the member has just pressed is not yet known to the service.
    if (isOld && !areServingsChanging()) dispatch(planningApi.util.invalidateTags([planByDate, planScore]));
  }, [dispatch, getState, startDate]);

  useFocusEffect(refresh);
  useAppStateEffect({ onForeground: () => navigation.isFocused() && refresh() });
}
