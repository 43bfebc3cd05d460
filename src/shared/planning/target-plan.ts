import type { Plan } from '~/services/planning/types';
import type { Query } from '~/shared/lists/Loaded';

/** State of the plan for one week. */
export interface WeekPlan {
  /** Missing until the plan has loaded, or if the week has none. */
  plan?: Plan;
  /** True until the first response. */
  isLoading: boolean;
  isFetching: boolean;
  /** Missing if the week just has no plan. */
  error?: unknown;
  refetch: () => unknown;
}

interface Weeks<Week> {
  weekOffset?: number;
  current: Week;
  next: Week;
}

/**
 * Returns the week to whose plan recipes are added. Prefers `next` if it has a plan. If `weekOffset` is set,
 * prefers `current`.
 */
export function findTargetWeek<Week extends Pick<WeekPlan, 'plan' | 'isLoading' | 'error'>>({
  weekOffset,
  current,
  next,
}: Weeks<Week>): Week | undefined {
  const isNextPreferred = weekOffset === undefined;
  const [preferred, other] = isNextPreferred ? [next, current] : [current, next];
  if (preferred.plan) return preferred;
  // Only uses the other week if this one certainly has no plan. While it is loading, or after an error, it
  // may have one.
  const isPreferredWithoutPlan = !preferred.isLoading && !preferred.error;
  return isPreferredWithoutPlan && other.plan ? other : undefined;
}

/** Returns the plan to which recipes are added, with the state of its request. */
export function getTargetPlanAttributes(weeks: Weeks<WeekPlan>) {
  const { current, next } = weeks;
  const target = findTargetWeek(weeks);
  const asked = target ? [target] : [current, next];
  const error = asked.find((week) => week.error)?.error;
  const isKnown = !error && !asked.some((week) => week.isLoading);
  const query: Query<Plan | null> = {
    /** Null if neither week has a plan. */
    currentData: target?.plan ?? (isKnown ? null : undefined),
    isFetching: asked.some((week) => week.isFetching),
    error,
    refetch: () => asked.forEach((week) => week.refetch()),
  };
  return {
    targetPlanQuery: query,
    targetPlan: target?.plan,
    targetPlanWeekOffset: target && (target === next ? 1 : 0),
  };
}
