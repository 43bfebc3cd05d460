import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import type { Plan } from '~/services/planning/types';
import { isFavouriteCopyOf, type FavouritableRecipe } from '~/shared/favourites/favourite-recipes';
import { useFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { AddToMealPlanModal } from '~/shared/planning/AddToMealPlanModal';
import { findPlanned } from '~/shared/planning/find-planned';
import { useKnownTargetPlan, usePlanning } from '~/shared/planning/use-planning';
import { useRemoveRecipesFromPlan } from '~/shared/planning/use-remove-from-plan';
import { FoodsTabProvider, type FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';

export type CardRecipe = FavouritableRecipe & { id: string };

interface CardPress {
  action: 'toggleFavourite' | 'addToPlan' | 'removeFromPlan';
  recipe: CardRecipe;
  /** Where the card stands, for analytics. */
  place?: FoodsTabContextValue;
}

/** What the recipe cards of a place have in common. It stays the same while favourites change. */
export interface RecipeCards {
  press: (press: CardPress) => void;
  targetPlan?: Plan;
}

type Source = 'companion' | 'foods-tab';

/** For a place with recipe cards: what the cards need, and the sheet that belongs beside them. */
export function useRecipeCards(source: Source) {
  const [lastPress, press] = useState<CardPress>();
  const targetPlan = useKnownTargetPlan();
  const cards = useMemo<RecipeCards>(() => ({ press, targetPlan }), [targetPlan]);
  // It costs as much as a few cards, and most rails are only looked at.
  return { cards, planSheet: lastPress && <PlanSheet press={lastPress} source={source} /> };
}

/** What one card shows of its recipe; other recipes' hearts don't draw it again. */
export function useCardState({ id }: CardRecipe, { targetPlan }: RecipeCards) {
  return useListAllCustomRecipesQuery(undefined, {
    selectFromResult: ({ data = [] }) => ({
      isFavourite: data.some(isFavouriteCopyOf(id)),
      isPlanned: findPlanned(targetPlan, id, data) !== undefined,
    }),
  });
}

/** Carries out what was pressed on a card, and asks for which meal a recipe is planned. */
function PlanSheet({ press, source }: { press: CardPress; source: Source }) {
  const [closed, setClosed] = useState<CardPress>();
  const toPlan = press.action === 'addToPlan' && press !== closed ? press : undefined;
  const { targetPlanQuery, targetPlanWeekOffset, addRecipeToPlan } = usePlanning();
  const { customRecipes, favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });
  const { onRemoveFromPlan } = useRemoveRecipesFromPlan({
    source,
    component: 'recipe_card',
    weekOffset: targetPlanWeekOffset,
  });

  const toggleFavourite = ({ recipe, place }: CardPress) => {
    const { id, origin: recipeOrigin } = recipe;
    const wasFavourite = customRecipes.some(isFavouriteCopyOf(id));
    analyticsService.track({
      type: wasFavourite ? 'item_unfavourited' : 'item_favourited',
      itemType: 'recipe',
      itemId: id,
      source,
      sourceOrigin: source,
      component: 'recipe_card',
      recipeTags: recipe.tags,
      recipeOrigin,
      ...place,
    });
    void (wasFavourite ? unfavourite({ recipe }) : favourite({ recipe }));
  };
  const carryOut = useEffectEvent(() => {
    if (press.action === 'toggleFavourite') toggleFavourite(press);
    else if (press.action === 'removeFromPlan') void onRemoveFromPlan(press.recipe.id, press.place);
  });
  useEffect(() => carryOut(), [press]);

  return (
    <FoodsTabProvider value={toPlan?.place}>
      <AddToMealPlanModal
        source={source}
        sourceOrigin={source}
        component="recipe_card"
        isVisible={toPlan !== undefined}
        setIsOpen={(isOpen) => !isOpen && setClosed(press)}
        recipe={toPlan?.recipe ?? {}}
        targetMealPlan={targetPlanQuery}
        customRecipes={customRecipes}
        addRecipeToPlan={addRecipeToPlan}
        onFavourite={async () => toPlan && favourite(toPlan)}
      />
    </FoodsTabProvider>
  );
}
