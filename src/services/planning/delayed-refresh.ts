import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import { planningApi, planningTagTypes } from './client';

const QUIET_TIME_MS = 4000;

interface ChangedPlan {
  planId: string;
  startDate: string;
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** By id: the member may go on to another week before the first one has been read again. */
const changed = new Map<string, ChangedPlan>();

/** Reads a plan again once its member has stopped adding and removing recipes for a while. */
export function refreshPlanLater(
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>,
  plan: ChangedPlan,
) {
  changed.set(plan.planId, plan);
  clearTimeout(timer);
  timer = setTimeout(() => {
    const tags = [...changed.values()].flatMap(tagsOf);
    changed.clear();
    dispatch(planningApi.util.invalidateTags(tags));
  }, QUIET_TIME_MS);
}

const tagsOf = ({ planId, startDate }: ChangedPlan) => [
  { type: planningTagTypes.planByDate, id: startDate },
  { type: planningTagTypes.plan, id: planId },
  { type: planningTagTypes.planScore, id: planId },
];
