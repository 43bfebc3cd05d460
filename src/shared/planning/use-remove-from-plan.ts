import { use } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import { RTKQFetchError } from '~/services/base/fetch-error';
import type { Plan } from '~/services/planning/types';
import { isCopyOf } from '~/shared/favourites/favourite-recipes';
import { useFavouriteRecipe } from '~/shared/favourites/use-favourite-recipe';
import { useMessage } from '~/shared/messages/use-message';
import { FoodsTabContext, type FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { usePlanning } from './use-planning';
import { useSearchFilterOfOrigin } from './use-search-filter-of-origin';

interface Origin {
  /** Where the member acted, for analytics. */
  source: string;
  component: string;
  /** The week that the toast leads to. */
  weekOffset?: number;
}

/** For the screen of one recipe. */
export function useRemoveFromPlanOutsidePlanning({
  recipe,
  sourceOrigin,
  ...origin
}: Origin & { recipe: { id?: string }; sourceOrigin?: string }) {
  const planning = usePlanning();
  const { flow } = use(SearchStackContext);
  const search_filter = useSearchFilterOfOrigin();
  const { clonedRecipe } = useFavouriteRecipe({
    entityId: recipe.id ?? '',
    source: 'existing',
    showMessages: false,
  });
  const remove = useRemove(planning, origin);
  const recipeId = clonedRecipe?.id ?? recipe.id;
  return {
    isAlreadyPlanned: findPlanned(planning.targetPlan, recipeId) !== undefined,
    onRemoveFromPlan: () => remove(recipeId, { sourceOrigin, search_filter, flow }),
  };
}

/** For lists of recipe cards. */
export function useRemoveRecipesFromPlan(origin: Origin) {
  const planning = usePlanning({ weekOffset: origin.weekOffset });
  const { data: customRecipes = [] } = useListAllCustomRecipesQuery();
  const remove = useRemove(planning, origin);
  return {
    /** `place`: where the card stands, for analytics. */
    onRemoveFromPlan: (recipeId: string, place?: FoodsTabContextValue) =>
      remove(customRecipes.find(isCopyOf(recipeId))?.id ?? recipeId, place),
  };
}

const findPlanned = (plan: Plan | undefined, recipeId: string | undefined) =>
  plan?.planned_recipes.find((one) => one.recipe_id === recipeId);

function useRemove(
  { targetPlan, removeRecipeFromPlan }: ReturnType<typeof usePlanning>,
  { source, component, weekOffset }: Origin,
) {
  const navigation = useAppNavigation();
  const { showToast, showGenericErrorMessage } = useMessage();
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);

  return async (recipeId: string | undefined, properties?: object) => {
    const planned = findPlanned(targetPlan, recipeId);
    if (!targetPlan || !planned?.planned_recipe_id) return;
    const { error } = await removeRecipeFromPlan({
      planId: targetPlan.id,
      startDate: targetPlan.start_date,
      plannedRecipeId: planned.planned_recipe_id,
    });
    if (error) {
      showGenericErrorMessage({ title: 'Planning Error', cause: new RTKQFetchError(error) });
      return;
    }
    const what = { plan_category: planned.category, component, source, recipe_id: planned.recipe_id };
    analyticsService.track({
      type: 'planning_recipe_removed',
      ...what,
      recipe_count: targetPlan.planned_recipes.length - 1,
      railName,
      railRank,
      recipeRank,
      foodsTabSource,
      ...properties,
    });
    const goToPlan = () => {
      analyticsService.track({ type: 'view_plan_toast_tapped', action: 'remove', ...what });
      navigation.navigate('Plan', { source, weekOffset });
    };
    showToast(t('planning.recipe-cta-confirmation.remove'), {
      dismissAfter: 3000,
      actions: [{ label: t('planning.recipe-cta-confirmation.go-to-plan-btn'), action: goToPlan }],
    });
  };
}
