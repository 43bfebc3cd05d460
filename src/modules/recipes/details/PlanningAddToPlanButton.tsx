import { DSButton } from 'design-system';
import { use } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { RTKQFetchError } from '~/services/base/fetch-error';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { useFavouriteRecipe } from '~/shared/favourites/use-favourite-recipe';
import { useMessage } from '~/shared/messages/use-message';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { getPlanOffsetByStartDate } from '~/utils/weeks';
import { addedToPlan } from '~/shared/planning/added-to-plan';
import { findPlanned } from '~/shared/planning/find-planned';
import { usePlanning } from '~/shared/planning/use-planning';

interface Props {
  recipe: ServerRecipe;
  score?: number;
}

/**
 * Adds a recipe to the plan, or removes it, and returns to the plan. For recipes that were opened from the
 * plan: the week and the meal are already known.
 */
export function PlanningAddToPlanButton({ recipe, score }: Props) {
  const { planInfo } = use(SearchStackContext);
  const weekOffset = planInfo?.weekOffsetToAddTo;
  const plan_category = planInfo?.planCategoryToAddTo;
  const navigation = useAppNavigation();
  const { showToast, showGenericErrorMessage } = useMessage();
  const { targetPlan, addRecipeToPlan, removeRecipeFromPlan } = usePlanning({ weekOffset });
  const { isFavourite, favouritedRecipe, favourite } = useFavouriteRecipe({
    entityId: recipe.id,
    source: 'planning',
    showMessages: false,
  });
  const { data: customRecipes } = useListAllCustomRecipesQuery();
  const planned = findPlanned(targetPlan, recipe.id, customRecipes);

  const change = async () => {
    if (!plan_category || !targetPlan) return;
    const { id: planId, start_date: startDate, planned_recipes } = targetPlan;
    const event = { source: 'planning', plan_category, score, recipe_count: planned_recipes.length };
    let error: unknown;
    if (planned?.planned_recipe_id) {
      const { planned_recipe_id: plannedRecipeId, recipe_id } = planned;
      ({ error } = await removeRecipeFromPlan({ planId, startDate, plannedRecipeId }));
      analyticsService.track({
        type: 'planning_recipe_removed',
        component: 'recipe_details',
        ...event,
        recipe_id,
      });
    } else {
      const copy = isFavourite ? favouritedRecipe : await favourite({ recipe });
      const recipe_id = copy?.id ?? recipe.id;
      ({ error } = await addRecipeToPlan(recipe_id, plan_category));
      analyticsService.track({
        type: 'planning_recipe_added',
        ...event,
        option: planInfo?.addRecipeOption,
        recipe_id,
        weekOffset: getPlanOffsetByStartDate(startDate) ?? 0,
        planStartDate: startDate,
      });
    }
    if (error) throw new RTKQFetchError(error);
    navigation.navigate('Plan', { source: 'planning', planUpdated: true, weekOffset });
    const body = planned ? t('planning.recipe-cta-confirmation.remove') : addedToPlan(targetPlan);
    showToast(body);
  };

  const press = async () => {
    try {
      await change();
    } catch (cause) {
      showGenericErrorMessage({ title: 'Planning Error', cause });
    }
  };

  return (
    <DSButton
      variant="primary"
      size="xl"
      text={t(planned ? 'planning.recipe-cta.remove' : 'planning.recipe-cta.add')}
      onPress={press}
    />
  );
}
