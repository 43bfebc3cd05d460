import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { useKnownWeek } from '~/shared/planning/use-planning';
import {
  didSeeOnboardingFirstPlanModal,
  didSeePlanningNextPlanModal,
  selectHasSeenOnboardingFirstPlanModal,
  selectHasSeenPlanningNextPlanModal,
} from '~/store/slices/has-seen-ui';
import type { RootState } from '~/store/root-reducer';

/** Announces planning, and later that next week can be planned, unless it is: each once, and one at a visit. */
export function useMealPlanModals(source: string | undefined) {
  const { dispatch, getState } = useStore<RootState>();
  const isDecided = useRef(false);
  const { plan: nextPlan, isLoading, error } = useKnownWeek(1);
  const canPlanNextWeek = !nextPlan && !isLoading && !error;

  useEffect(() => {
    if (isDecided.current) return;
    const modalContent = { source };
    if (!selectHasSeenOnboardingFirstPlanModal(getState())) {
      isDecided.current = true;
      openAppModal({ type: 'MEAL_PLAN_ONBOARDING', modalContent });
      const variant = source === 'onboarding' ? 'onboarding' : 'standard';
      analyticsService.track({ type: 'first_plan_modal_viewed', variant });
      dispatch(didSeeOnboardingFirstPlanModal());
    } else if (canPlanNextWeek && !selectHasSeenPlanningNextPlanModal(getState())) {
      isDecided.current = true;
      openAppModal({ type: 'MEAL_PLAN_NEXT_PLAN', modalContent });
      analyticsService.track({ type: 'planning_next_week_modal_viewed', source });
      dispatch(didSeePlanningNextPlanModal());
    }
  }, [source, canPlanNextWeek, dispatch, getState]);
}
