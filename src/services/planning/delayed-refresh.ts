import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import { planningApi, planningTagTypes } from './client';

const QUIET_TIME_MS = 4000;

interface ChangedPlan {
  planId: string;
  startDate: string;
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** Reads a plan again once its member has stopped adding and removing recipes for a while. */
export function refreshPlanLater(
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>,
  { planId, startDate }: ChangedPlan,
) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const { plan, planByDate, planScore } = planningTagTypes;
    dispatch(
      planningApi.util.invalidateTags([
        { type: planByDate, id: startDate },
        { type: plan, id: planId },
        { type: planScore, id: planId },
      ]),
    );
  }, QUIET_TIME_MS);
}
