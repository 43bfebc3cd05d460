import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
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
    /** `place` says in analytics where the card stands. */
    toggleFavourite(recipe: CardRecipe, place?: object) {
      const wasFavourite = isFavourite(recipe);
      void (wasFavourite ? unfavourite({ recipe }) : favourite({ recipe }));
      analyticsService.track({
        type: wasFavourite ? 'item_unfavourited' : 'item_favourited',
        itemType: 'recipe',
        itemId: recipe.id,
        source,
        sourceOrigin: source,
        component: 'recipe_card',
        recipeOrigin: recipe.origin,
        ...place,
      });
    },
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
