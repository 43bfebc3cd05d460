import type { Plan } from '~/services/planning/types';
import type { Query } from '~/shared/lists/Loaded';

/** What is known of the plan of one week. */
export interface WeekPlan {
  /** Absent while nothing is known, and when the week has none. */
  plan?: Plan;
  /** No answer has come yet. */
  isLoading: boolean;
  isFetching: boolean;
  /** That a week has no plan is no failure. */
  error?: unknown;
  refetch: () => unknown;
}

interface Weeks<Week> {
  weekOffset?: number;
  current: Week;
  next: Week;
}

/**
 * Which of two weeks' plans recipes are added to: the second week takes over as soon as it is planned, unless the
 * first one was asked for by its offset.
 */
export function findTargetWeek<Week extends Pick<WeekPlan, 'plan' | 'isLoading' | 'error'>>({
  weekOffset,
  current,
  next,
}: Weeks<Week>): Week | undefined {
  const isNextPreferred = weekOffset === undefined;
  const [preferred, other] = isNextPreferred ? [next, current] : [current, next];
  if (preferred.plan) return preferred;
  // A week that hasn't answered, or couldn't, may well have a plan: the other one doesn't stand in for it.
  const isPreferredWithoutPlan = !preferred.isLoading && !preferred.error;
  return isPreferredWithoutPlan && other.plan ? other : undefined;
}

/** The plan that recipes are added to, and how it stands with reading it. */
export function getTargetPlanAttributes(weeks: Weeks<WeekPlan>) {
  const { current, next } = weeks;
  const target = findTargetWeek(weeks);
  const asked = target ? [target] : [current, next];
  const error = asked.find((week) => week.error)?.error;
  const isKnown = !error && !asked.some((week) => week.isLoading);
  const query: Query<Plan | null> = {
    /** Null where neither week has one. */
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
