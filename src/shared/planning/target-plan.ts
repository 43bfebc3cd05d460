import type { Plan } from '~/services/planning/types';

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

interface Weeks {
  weekOffset?: number;
  current: WeekPlan;
  next: WeekPlan;
}

/** Which of two weeks' plans recipes are added to: the second week takes over as soon as it is planned. */
export function getTargetPlanAttributes({ weekOffset, current, next }: Weeks) {
  const isNextPreferred = weekOffset === undefined || weekOffset === 1;
  const [preferred, other] = isNextPreferred ? [next, current] : [current, next];
  // A week that hasn't answered, or couldn't, may well have a plan: the other one doesn't stand in for it.
  const isPreferredWithoutPlan = !preferred.isLoading && !preferred.error;
  const target = preferred.plan ? preferred : isPreferredWithoutPlan && other.plan ? other : undefined;
  if (target) {
    return {
      targetPlan: target.plan,
      targetPlanIsFetching: target.isFetching,
      targetPlanError: target.error,
      targetPlanRefetch: target.refetch,
      targetPlanWeekOffset: target === next ? 1 : 0,
    };
  }
  return {
    targetPlan: undefined,
    targetPlanIsFetching: current.isFetching || next.isFetching,
    targetPlanError: current.error ?? next.error,
    targetPlanRefetch: () => {
      current.refetch();
      next.refetch();
    },
    targetPlanWeekOffset: undefined,
  };
}
