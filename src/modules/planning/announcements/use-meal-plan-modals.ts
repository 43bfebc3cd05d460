import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import {
  didSeeOnboardingFirstPlanModal,
  didSeePlanningNextPlanModal,
  selectHasSeenOnboardingFirstPlanModal,
  selectHasSeenPlanningNextPlanModal,
} from '~/store/slices/has-seen-ui';
import type { RootState } from '~/store/root-reducer';

/**
 * Introduces planning on the first visit, and announces on the next one that next week can be planned. Each
 * appears only once.
 */
export function useMealPlanModals(source: string | undefined) {
  const { dispatch, getState } = useStore<RootState>();
  const isDecided = useRef(false);

  useEffect(() => {
    if (isDecided.current) return;
    isDecided.current = true;
    const modalContent = { source };
    if (!selectHasSeenOnboardingFirstPlanModal(getState())) {
      openAppModal({ type: 'MEAL_PLAN_ONBOARDING', modalContent });
      const variant = source === 'onboarding' ? 'onboarding' : 'standard';
      analyticsService.track({ type: 'first_plan_modal_viewed', variant });
      dispatch(didSeeOnboardingFirstPlanModal());
    } else if (!selectHasSeenPlanningNextPlanModal(getState())) {
      openAppModal({ type: 'MEAL_PLAN_NEXT_PLAN', modalContent });
      analyticsService.track({ type: 'planning_next_week_modal_viewed', source });
      dispatch(didSeePlanningNextPlanModal());
    }
  }, [source, dispatch, getState]);
}
