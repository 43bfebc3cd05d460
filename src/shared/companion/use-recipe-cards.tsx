import { useState } from 'react';

import { isCopyOf, type FavouritableRecipe } from '~/shared/favourites/favourite-recipes';
import { useFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { AddToMealPlanModal } from '~/shared/planning/AddToMealPlanModal';
import { usePlanning } from '~/shared/planning/use-planning';
import { useRemoveRecipesFromPlan } from '~/shared/planning/use-remove-from-plan';

export type CardRecipe = FavouritableRecipe & { id: string };
export type RecipeCards = ReturnType<typeof useRecipeCards>['cards'];

/** What the recipe cards of a place do with favourites and plan, and the sheet that belongs beside them. */
export function useRecipeCards(source: 'companion' | 'foods-tab') {
  const [toPlan, setToPlan] = useState<FavouritableRecipe>();
  const { targetPlan, targetPlanWeekOffset, addRecipeToPlan } = usePlanning();
  const { customRecipes, favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });
  const { onRemoveFromPlan } = useRemoveRecipesFromPlan({
    source,
    component: 'recipe_card',
    weekOffset: targetPlanWeekOffset,
  });

  const isFavourite = ({ id }: CardRecipe) =>
    customRecipes.some((copy) => copy.is_favourite && isCopyOf(id)(copy));
  const cards = {
    isFavourite,
    isPlanned({ id }: CardRecipe) {
      const planned = customRecipes.find(isCopyOf(id))?.id ?? id;
      return targetPlan?.planned_recipes.some(({ recipe_id }) => recipe_id === planned) ?? false;
    },
    toggleFavourite: (recipe: CardRecipe) =>
      void (isFavourite(recipe) ? unfavourite({ recipe }) : favourite({ recipe })),
    addToPlan: setToPlan,
    removeFromPlan: ({ id }: CardRecipe) => void onRemoveFromPlan(id),
  };

  const planSheet = (
    <AddToMealPlanModal
      source={source}
      sourceOrigin={source}
      component="recipe_card"
      isVisible={toPlan !== undefined}
      setIsOpen={(isOpen) => !isOpen && setToPlan(undefined)}
      recipe={toPlan ?? {}}
      targetMealPlan={targetPlan}
      targetPlanWeekOffset={targetPlanWeekOffset}
      customRecipes={customRecipes}
      addRecipeToPlan={addRecipeToPlan}
      onFavourite={async () => toPlan && favourite({ recipe: toPlan })}
    />
  );
  return { cards, planSheet };
}
