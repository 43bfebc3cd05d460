import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useAddRecipeToPlanMutation } from '~/services/planning/endpoints';
import type { Plan } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import type { RecipeToAdd } from '../recipe-to-add';
import { useAppNavigation } from '~/utils/navigation';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

interface Carried {
  recipe: RecipeToAdd | undefined;
  /** Where the member came from, for analytics. */
  source: string | undefined;
}

/**
 * Adds the recipe that the member chose before they had a plan, once there is one. Does nothing if the plan
 * already contains it.
 */
export function useAddCarriedRecipe({ recipe, source }: Carried, plan: Plan | undefined) {
  const navigation = useAppNavigation();
  const { showGenericErrorMessage } = useMessage();
  const [addRecipe] = useAddRecipeToPlanMutation();
  const added = useRef<RecipeToAdd>(undefined);

  // Runs only while this screen is in focus. A plan screen that was just replaced can also receive the new
  // plan, and would add the recipe a second time.
  useFocusEffect(
    useCallback(() => {
      if (!recipe || !plan || added.current === recipe) return;
      added.current = recipe;
      navigation.setParams({ recipeToAdd: undefined });
      const { id: recipeId, planCategory: category, option } = recipe;
      const { id: planId, start_date: startDate, planned_recipes } = plan;
      // The member may have added it from their saved recipes, or it was in the repeated plan.
      if (planned_recipes.some(({ recipe_id }) => recipe_id === recipeId)) return;
      void addRecipe({ planId, startDate, recipeId, category }).then(({ error }) => {
        if (error) return showGenericErrorMessage({ title: 'Planning Error', cause: error });
        analyticsService.track({
          type: 'planning_recipe_added',
          plan_category: category,
          recipe_count: 1,
          recipe_id: recipeId,
          option,
          weekOffset: getPlanOffsetByStartDate(startDate) ?? 0,
          planStartDate: startDate,
          source,
        });
      });
    }, [recipe, source, plan, navigation, addRecipe, showGenericErrorMessage]),
  );
}
