import { use, useCallback } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { customRecipesApi, useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import { RTKQFetchError } from '~/services/base/fetch-error';
import { planningEndpoints } from '~/services/planning/endpoints';
import type { Plan, PlannedRecipe } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import { FoodsTabContext, type FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import type { RootState } from '~/store/root-reducer';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { navigationRef } from '~/utils/navigation';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

import { findPlanned } from './find-planned';
import { useKnownTargetPlan } from './use-planning';
import { useSearchFilterOfOrigin } from './use-search-filter-of-origin';

interface Origin {
  /** Where the member removed the recipe, for analytics. */
  source: string;
  component: string;
  /** The week whose plan the member sees. Default: the week to which recipes are added. */
  weekOffset?: number;
}

/**
 * Returns whether a recipe is planned, and a function that removes it from the plan. For the screen of that
 * recipe.
 */
export function useRemoveFromPlanOutsidePlanning({
  recipe,
  sourceOrigin,
  ...origin
}: Origin & { recipe: { id?: string }; sourceOrigin?: string }) {
  const targetPlan = useKnownTargetPlan({ weekOffset: origin.weekOffset });
  const { flow } = use(SearchStackContext);
  const search_filter = useSearchFilterOfOrigin();
  const { data: customRecipes } = useListAllCustomRecipesQuery();
  const remove = useRemove(targetPlan, origin);
  const planned = findPlanned(targetPlan, recipe.id ?? '', customRecipes);
  return {
    isAlreadyPlanned: planned !== undefined,
    onRemoveFromPlan: () => remove(planned, { sourceOrigin, search_filter, flow }),
  };
}

/**
 * Returns a function that removes recipes from the plan. For lists of recipe cards, which don't re-render
 * when a favourite changes.
 */
export function useRemoveRecipesFromPlan({ weekOffset, source, component }: Origin) {
  const { getState } = useStore<RootState>();
  const targetPlan = useKnownTargetPlan({ weekOffset });
  const remove = useRemove(targetPlan, { source, component });
  const onRemoveFromPlan = useCallback(
    /** `place` is the position of the card, for analytics. */
    (recipeId: string, place?: FoodsTabContextValue) => {
      // Uses the cached list, like the card. If the list is loading again, waiting for it could take long.
      const { data: customRecipes } = customRecipesApi.endpoints.listAllCustomRecipes.select()(getState());
      return remove(findPlanned(targetPlan, recipeId, customRecipes), place);
    },
    [getState, targetPlan, remove],
  );
  return { onRemoveFromPlan };
}

function useRemove(targetPlan: Plan | undefined, { source, component }: Origin) {
  const { showToast } = useMessage();
  const place = use(FoodsTabContext);
  const removePlanned = useRemovePlannedRecipe({ source, component });

  return useCallback(
    async (planned: PlannedRecipe | undefined, properties?: object) => {
      if (!targetPlan || !planned) return;
      const recipe_count = targetPlan.planned_recipes.length - 1;
      const isRemoved = await removePlanned(targetPlan, planned, { recipe_count, ...place, ...properties });
      if (!isRemoved) return;
      const goToPlan = () => {
        const { category: plan_category, recipe_id } = planned;
        const what = { plan_category, component, source, recipe_id };
        analyticsService.track({ type: 'view_plan_toast_tapped', action: 'remove', ...what });
        const weekOffset = getPlanOffsetByStartDate(targetPlan.start_date);
        // The toast may outlast this screen, so its button uses `navigationRef`.
        navigationRef.navigate('Plan', { source, weekOffset }, { pop: true });
      };
      showToast(t('planning.recipe-cta-confirmation.remove'), {
        dismissAfter: 3000,
        actions: [{ label: t('planning.recipe-cta-confirmation.go-to-plan-btn'), action: goToPlan }],
      });
    },
    [targetPlan, source, component, place, removePlanned, showToast],
  );
}

/** Returns a function that removes a recipe from the given plan, and resolves to whether that worked. */
export function useRemovePlannedRecipe({ source, component }: Pick<Origin, 'source' | 'component'>) {
  const { showGenericErrorMessage } = useMessage();
  const dispatch = useAppDispatch();

  return useCallback(
    async (
      { id: planId, start_date: startDate }: Plan,
      { planned_recipe_id: plannedRecipeId, category, recipe_id }: PlannedRecipe,
      properties: object,
    ): Promise<boolean> => {
      if (!plannedRecipeId) return false;
      const removal = planningEndpoints.endpoints.removeRecipeFromPlan.initiate;
      const { error } = await dispatch(removal({ planId, startDate, plannedRecipeId }, { track: false }));
      if (error) {
        showGenericErrorMessage({ title: 'Planning Error', cause: new RTKQFetchError(error) });
        return false;
      }
      analyticsService.track({
        type: 'planning_recipe_removed',
        source,
        component,
        plan_category: category,
        recipe_id,
        ...properties,
      });
      return true;
    },
    [source, component, dispatch, showGenericErrorMessage],
  );
}
