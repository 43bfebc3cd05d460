import { useCallback } from 'react';

import {
  useAddRecipeToPlanMutation,
  useGenerateNewPlanMutation,
  useGetPlanByStartDateQuery,
  useRemoveRecipeFromPlanMutation,
} from '~/services/planning/endpoints';
import { PlanType, type Plan, type PlanCategory } from '~/services/planning/types';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import { useMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import { getPlanStartDate } from '~/utils/weeks';

import { changePlannedServings } from './planned-servings';
import { findTargetWeek, getTargetPlanAttributes, type WeekPlan } from './target-plan';

interface Options {
  /**
   * 0 is the current week. If it is missing, recipes are added to next week's plan as soon as there is one.
   */
  weekOffset?: number;
}

/** Returns the plan of a week, the plan to which recipes are added, and functions to change them. */
export function usePlanning({ weekOffset }: Options = {}) {
  const dispatch = useAppDispatch();
  const { showGenericErrorMessage } = useMessage();
  const { current, ...target } = useTargetPlan({ weekOffset });
  const isSortedByDay = useKameleoonFlag('dnl_enable_plan_scheduling', 'off') === 'on';

  const [generate, generation] = useGenerateNewPlanMutation();
  const [addRecipe] = useAddRecipeToPlanMutation();
  const [removeRecipeFromPlan] = useRemoveRecipeFromPlanMutation();

  const generateNewPlan = useCallback(
    (options: Omit<Parameters<typeof generate>[0], 'planType'>) =>
      generate({ ...options, planType: isSortedByDay ? PlanType.ByDay : PlanType.ByMealCategory }),
    [generate, isSortedByDay],
  );

  const { targetPlan } = target;
  const addRecipeToPlan = useCallback(
    async (recipeId: string, category: PlanCategory) => {
      if (!targetPlan) throw new Error("Can't add recipe to plan, plan not found");
      return addRecipe({ planId: targetPlan.id, startDate: targetPlan.start_date, recipeId, category });
    },
    [addRecipe, targetPlan],
  );

  const { plan } = current;
  const updateRecipePlannedQuantity = useCallback(
    ({
      recipeId,
      newQuantity,
    }: {
      /** The `planned_recipe_id`. */
      recipeId: string;
      newQuantity: number;
    }) => {
      const planned = plan?.planned_recipes.find((one) => one.planned_recipe_id === recipeId);
      if (!plan || !planned) return;
      changePlannedServings(
        dispatch,
        { plan, plannedRecipeId: recipeId },
        { from: planned.quantity_planned ?? 1, to: newQuantity },
        (cause) => showGenericErrorMessage({ title: 'Planning Error', cause }),
      );
    },
    [dispatch, plan, showGenericErrorMessage],
  );

  return {
    currentPlan: plan,
    currentPlanIsLoading: current.isLoading,
    currentPlanIsFetching: current.isFetching,
    currentPlanError: current.error,
    refetchCurrentPlan: current.refetch,
    ...target,
    generateNewPlan,
    generateNewPlanError: generation.error,
    generateNewPlanIsFetching: generation.isLoading,
    addRecipeToPlan,
    removeRecipeFromPlan,
    updateRecipePlannedQuantity,
  };
}

/** Returns the plan to which recipes are added. `current` is the plan of the chosen week. */
export function useTargetPlan({ weekOffset }: Options = {}) {
  const current = useWeekPlan(weekOffset ?? 0);
  const next = useWeekPlan((weekOffset ?? 0) + 1);
  return { current, ...getTargetPlanAttributes({ weekOffset, current, next }) };
}

function useWeekPlan(weekOffset: number): WeekPlan {
  const { isFetching, refetch, ...answer } = useGetPlanByStartDateQuery(weekOf(weekOffset));
  return { ...whatIsKnown(answer), isFetching, refetch };
}

/**
 * Returns only the plan to which recipes are added. Components don't re-render while a week is loading again.
 */
export function useKnownTargetPlan({ weekOffset }: Options = {}) {
  const current = useKnownWeek(weekOffset ?? 0);
  const next = useKnownWeek((weekOffset ?? 0) + 1);
  return findTargetWeek({ weekOffset, current, next })?.plan;
}

/** Like `useWeekPlan`, but only causes a re-render when the plan, `isLoading` or the error changes. */
const useKnownWeek = (weekOffset: number) =>
  useGetPlanByStartDateQuery(weekOf(weekOffset), { selectFromResult: whatIsKnown });

const weekOf = (weekOffset: number) => ({ startDate: getPlanStartDate(weekOffset) });

// After an error, `isLoading` stays false while the week is requested again.
const whatIsKnown = ({ currentData, error }: { currentData?: Plan | null; error?: unknown }) => ({
  plan: currentData ?? undefined,
  isLoading: currentData === undefined && !error,
  error,
});
