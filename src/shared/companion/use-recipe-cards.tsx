import { useImperativeHandle, useMemo, useRef, useState, type RefObject } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import type { Plan } from '~/services/planning/types';
import { isCopyOf, isFavouriteRecipe, type FavouritableRecipe } from '~/shared/favourites/favourite-recipes';
import { useFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { AddToMealPlanModal } from '~/shared/planning/AddToMealPlanModal';
import { usePlanning } from '~/shared/planning/use-planning';
import { useRemoveRecipesFromPlan } from '~/shared/planning/use-remove-from-plan';
import { FoodsTabProvider, type FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';

export type CardRecipe = FavouritableRecipe & { id: string };

/** `place` says in analytics where the card stands. */
interface CardActions {
  toggleFavourite: (recipe: CardRecipe, place?: FoodsTabContextValue) => void;
  addToPlan: (recipe: CardRecipe, place?: FoodsTabContextValue) => void;
  removeFromPlan: (recipe: CardRecipe, place?: FoodsTabContextValue) => void;
}

/** What the recipe cards of a place have in common. It stays the same while favourites change. */
export interface RecipeCards {
  actions: RefObject<CardActions | null>;
  targetPlan?: Plan;
}

type Source = 'companion' | 'foods-tab';

/** For a place with recipe cards: what the cards need, and the sheet that belongs beside them. */
export function useRecipeCards(source: Source) {
  const actions = useRef<CardActions>(null);
  const { targetPlan } = usePlanning();
  const cards = useMemo<RecipeCards>(() => ({ actions, targetPlan }), [targetPlan]);
  return { cards, planSheet: <PlanSheet ref={actions} source={source} /> };
}

/** What one card shows of its recipe; other recipes' hearts don't draw it again. */
export function useCardState({ id }: CardRecipe, { targetPlan }: RecipeCards) {
  const { isFavourite, savedId } = useListAllCustomRecipesQuery(undefined, {
    selectFromResult({ data = [] }) {
      const copies = data.filter(isFavouriteRecipe).filter(isCopyOf(id));
      return { isFavourite: copies.some((copy) => copy.is_favourite), savedId: copies[0]?.id ?? id };
    },
  });
  return {
    isFavourite,
    isPlanned: targetPlan?.planned_recipes.some(({ recipe_id }) => recipe_id === savedId) ?? false,
  };
}

/** Carries out what is pressed on the cards, and asks for which meal a recipe is planned. */
function PlanSheet({ ref, source }: { ref: RefObject<CardActions | null>; source: Source }) {
  const [toPlan, setToPlan] = useState<{ recipe: CardRecipe; place?: FoodsTabContextValue }>();
  const { targetPlan, targetPlanWeekOffset, addRecipeToPlan } = usePlanning();
  const { customRecipes, favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });
  const { onRemoveFromPlan } = useRemoveRecipesFromPlan({
    source,
    component: 'recipe_card',
    weekOffset: targetPlanWeekOffset,
  });

  useImperativeHandle(ref, () => ({
    toggleFavourite(recipe, place) {
      const { id, origin: recipeOrigin } = recipe;
      const wasFavourite = customRecipes.some((copy) => copy.is_favourite && isCopyOf(id)(copy));
      analyticsService.track({
        type: wasFavourite ? 'item_unfavourited' : 'item_favourited',
        itemType: 'recipe',
        itemId: id,
        source,
        sourceOrigin: source,
        component: 'recipe_card',
        recipeOrigin,
        ...place,
      });
      void (wasFavourite ? unfavourite({ recipe }) : favourite({ recipe }));
    },
    addToPlan: (recipe, place) => setToPlan({ recipe, place }),
    removeFromPlan: ({ id }, place) => void onRemoveFromPlan(id, place),
  }));

  return (
    <FoodsTabProvider value={toPlan?.place}>
      <AddToMealPlanModal
        source={source}
        sourceOrigin={source}
        component="recipe_card"
        isVisible={toPlan !== undefined}
        setIsOpen={(isOpen) => !isOpen && setToPlan(undefined)}
        recipe={toPlan?.recipe ?? {}}
        targetMealPlan={targetPlan}
        targetPlanWeekOffset={targetPlanWeekOffset}
        customRecipes={customRecipes}
        addRecipeToPlan={addRecipeToPlan}
        onFavourite={async () => toPlan && favourite(toPlan)}
      />
    </FoodsTabProvider>
  );
}
