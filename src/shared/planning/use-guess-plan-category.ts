import { useEffect, useState } from 'react';

import type { MealType } from '~/domain/meal/meal-type';
import { useLazyGetMealQuery } from '~/services/journal/endpoints';
import type { PlanCategory } from '~/services/planning/types';
import { useLazyGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import type { CustomRecipe } from '~/services/recipe-controller/types';

import { categoryOfTags, mealTypeToPlanCategory } from './plan-categories';

/** Suggests a category for a recipe. Uses its tags, or else the recipe or meal that it was saved from. */
export function useGuessPlanCategory(recipe: Partial<CustomRecipe>): PlanCategory {
  const [category, setCategory] = useState<PlanCategory>('DINNER');
  const [getRecipe] = useLazyGetByRecipeIdQuery();
  const [getMeal] = useLazyGetMealQuery();
  const { tags, cloned_from_reference_recipe_id: recipeId, cloned_from_meal_id: mealId } = recipe;

  useEffect(() => {
    let isCurrent = true;
    const guess = async () => {
      if (tags) return categoryOfTags(tags);
      if (recipeId) {
        const { data } = await getRecipe({ id: recipeId }, true);
        return data && categoryOfTags(data.tags ?? []);
      }
      if (!mealId) return undefined;
      const { data } = await getMeal(mealId, true);
      return mealTypeToPlanCategory[data?.meal_type as MealType];
    };
    void guess().then((guessed) => {
      if (isCurrent && guessed) setCategory(guessed);
    });
    return () => {
      isCurrent = false;
    };
  }, [tags, recipeId, mealId, getRecipe, getMeal]);
  return category;
}
