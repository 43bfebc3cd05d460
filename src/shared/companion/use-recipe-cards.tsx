import { useMemo, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import type { Plan } from '~/services/planning/types';
import { isFavouriteCopyOf, type FavouritableRecipe } from '~/shared/favourites/favourite-recipes';
import { useChangeFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { AddToMealPlanModal } from '~/shared/planning/AddToMealPlanModal';
import { findPlanned } from '~/shared/planning/find-planned';
import { useKnownTargetPlan, usePlanning } from '~/shared/planning/use-planning';
import { useRemoveRecipesFromPlan } from '~/shared/planning/use-remove-from-plan';
import { FoodsTabProvider, type FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';

export type CardRecipe = FavouritableRecipe & { id: string };

interface Card {
  recipe: CardRecipe;
  /** Rail and position of the card, for analytics. */
  place?: FoodsTabContextValue;
}

/**
 * Data and functions that all recipe cards of a screen share. This object stays the same while favourites
 * change.
 */
export interface RecipeCards {
  targetPlan?: Plan;
  changeFavourite: (card: Card & { isFavourite: boolean }) => Promise<unknown>;
  /** Opens a sheet that asks for which meal to plan the recipe. */
  addToPlan: (card: Card) => void;
  removeFromPlan: (card: Card) => void;
}

type Source = 'companion' | 'foods-tab';

/**
 * Returns `cards`, which the recipe cards of a screen need, and `planSheet`, which has to be rendered beside
 * them.
 */
export function useRecipeCards(source: Source) {
  const targetPlan = useKnownTargetPlan();
  const { favourite, unfavourite } = useChangeFavouriteRecipes({ source: 'existing' });
  const { onRemoveFromPlan } = useRemoveRecipesFromPlan({ source, component: 'recipe_card' });
  /** The card whose recipe the member is adding to the plan. `null` once the sheet is closed. */
  const [cardToPlan, setCardToPlan] = useState<Card | null>();

  const cards = useMemo<RecipeCards>(
    () => ({
      targetPlan,
      changeFavourite({ recipe, place, isFavourite }) {
        analyticsService.track({
          type: isFavourite ? 'item_favourited' : 'item_unfavourited',
          itemType: 'recipe',
          itemId: recipe.id,
          source,
          sourceOrigin: source,
          component: 'recipe_card',
          recipeTags: recipe.tags,
          recipeOrigin: recipe.origin,
          ...place,
        });
        return isFavourite ? favourite({ recipe }) : unfavourite({ recipe });
      },
      addToPlan: setCardToPlan,
      removeFromPlan: ({ recipe, place }) => void onRemoveFromPlan(recipe.id, place),
    }),
    [targetPlan, source, favourite, unfavourite, onRemoveFromPlan],
  );
  // The sheet takes as long to render as a few cards, so it isn't rendered until the member needs it.
  const isSheetNeeded = cardToPlan !== undefined;
  // If the member has opened the sheet for another card meanwhile, a late response doesn't close it.
  const close = () => setCardToPlan((present) => (present === cardToPlan ? null : present));
  return {
    cards,
    planSheet: isSheetNeeded && <PlanSheet card={cardToPlan} source={source} onClose={close} />,
  };
}

/**
 * Returns whether the recipe is a favourite, and whether it is planned. The card doesn't re-render when other
 * recipes become favourites.
 */
export function useCardState({ id }: CardRecipe, { targetPlan }: RecipeCards) {
  return useListAllCustomRecipesQuery(undefined, {
    selectFromResult: ({ data = [] }) => ({
      isFavourite: data.some(isFavouriteCopyOf(id)),
      isPlanned: findPlanned(targetPlan, id, data) !== undefined,
    }),
  });
}

function PlanSheet({ card, source, onClose }: { card: Card | null; source: Source; onClose: () => void }) {
  const { targetPlanQuery, addRecipeToPlan } = usePlanning();
  const { favourite } = useChangeFavouriteRecipes({ source: 'existing' });
  return (
    <FoodsTabProvider value={card?.place}>
      <AddToMealPlanModal
        source={source}
        sourceOrigin={source}
        component="recipe_card"
        isVisible={card !== null}
        setIsOpen={(isOpen) => !isOpen && onClose()}
        recipe={card?.recipe ?? {}}
        targetMealPlan={targetPlanQuery}
        addRecipeToPlan={addRecipeToPlan}
        onFavourite={async () => (card ? favourite(card) : undefined)}
      />
    </FoodsTabProvider>
  );
}
