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
  /** Where it stands, for analytics. */
  place?: FoodsTabContextValue;
}

/** What the recipe cards of a place have in common. It stays the same while favourites change. */
export interface RecipeCards {
  targetPlan?: Plan;
  changeFavourite: (card: Card & { isFavourite: boolean }) => Promise<unknown>;
  /** Asks for which meal it is planned. */
  addToPlan: (card: Card) => void;
  removeFromPlan: (card: Card) => void;
}

type Source = 'companion' | 'foods-tab';

/** For a place with recipe cards: what the cards need, and the sheet that belongs beside them. */
export function useRecipeCards(source: Source) {
  const targetPlan = useKnownTargetPlan();
  const { favourite, unfavourite } = useChangeFavouriteRecipes({ source: 'existing' });
  const { onRemoveFromPlan } = useRemoveRecipesFromPlan({ source, component: 'recipe_card' });
  /** Null once the sheet is closed. */
  const [toPlan, setToPlan] = useState<Card | null>();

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
      addToPlan: setToPlan,
      removeFromPlan: ({ recipe, place }) => void onRemoveFromPlan(recipe.id, place),
    }),
    [targetPlan, source, favourite, unfavourite, onRemoveFromPlan],
  );
  // It costs as much as a few cards, and most rails are only looked at.
  const isSheetNeeded = toPlan !== undefined;
  // An answer that comes late closes no other card's sheet.
  const close = () => setToPlan((present) => (present === toPlan ? null : present));
  return {
    cards,
    planSheet: isSheetNeeded && <PlanSheet card={toPlan} source={source} onClose={close} />,
  };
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
