import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import { planningApi, planningTagTypes } from './client';

const QUIET_TIME_MS = 4000;

interface ChangedPlan {
  planId: string;
  startDate: string;
}

const timers = new Map<string, ReturnType<typeof setTimeout>>();

/** Reloads a plan once nothing has changed in it for `QUIET_TIME_MS`. */
export function refreshPlanLater(
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>,
  { planId, startDate }: ChangedPlan,
) {
  const refresh = () => {
    const { plan, planByDate, planScore } = planningTagTypes;
    dispatch(
      planningApi.util.invalidateTags([
        { type: planByDate, id: startDate },
        { type: plan, id: planId },
        { type: planScore, id: planId },
      ]),
    );
  };
  clearTimeout(timers.get(planId));
  timers.set(planId, setTimeout(refresh, QUIET_TIME_MS));
}
