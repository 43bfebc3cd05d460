import { useEffect, useRef } from 'react';

import { useAddRecipeToPlanMutation } from '~/services/planning/endpoints';
import type { Plan } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import type { RecipeToAdd } from '~/shared/planning/recipe-to-add';
import { useAppNavigation } from '~/utils/navigation';

/** Adds the recipe that the member chose before there was a plan to the one that opens, once. */
export function useAddCarriedRecipe(recipe: RecipeToAdd | undefined, plan: Plan | undefined) {
  const navigation = useAppNavigation();
  const { showGenericErrorMessage } = useMessage();
  const [addRecipe] = useAddRecipeToPlanMutation();
  const added = useRef<RecipeToAdd>(undefined);

  useEffect(() => {
    if (!recipe || !plan || added.current === recipe) return;
    added.current = recipe;
    navigation.setParams({ recipeToAdd: undefined });
    const { id: planId, start_date: startDate } = plan;
    void addRecipe({ planId, startDate, recipeId: recipe.id, category: recipe.planCategory }).then(
      ({ error }) => {
        if (error) showGenericErrorMessage({ title: 'Planning Error', cause: error });
      },
    );
  }, [recipe, plan, navigation, addRecipe, showGenericErrorMessage]);
}
