import type { PlainDish } from '~/domain/meal/dish';
import { eatenServingsOf } from '~/domain/meal/eaten-servings';
import { readNumber } from '~/utils/quantities';

import { FavouriteButton } from './FavouriteButton';
import { useFavouriteRecipe } from './use-favourite-recipe';

interface Meal {
  mealId: string;
  mealDishes: readonly PlainDish[];
  mealName?: string;
}

interface Props extends Meal {
  /** For analytics. */
  source: string;
  /** Called with the new value when the change has ended, even if it failed. */
  onSetIsFavourite?: (isFavourite: boolean) => void;
}

/** A heart button that saves a logged meal as one of the member's recipes. */
export function MealFavouriteButton({ source, onSetIsFavourite, ...meal }: Props) {
  const { isFavourite, favourite, unfavourite } = useFavouriteRecipe({
    entityId: meal.mealId,
    source: 'favourited_meal',
  });
  return (
    <FavouriteButton
      itemType="meal"
      itemName={meal.mealName}
      source={source}
      iconSize={24}
      isFavourite={isFavourite}
      setIsFavourite={async (isNowFavourite) => {
        if (isNowFavourite) await favourite({ recipe: recipeOf(meal), newCustomRecipe: true });
        else await unfavourite();
        onSetIsFavourite?.(isNowFavourite);
      }}
    />
  );
}

/**
 * Returns what was eaten of the meal, as a recipe with one serving. Saving gives the recipe new ids, which
 * stay the same if the member has to try again.
 */
const recipeOf = ({ mealId, mealName, mealDishes }: Meal) => ({
  id: mealId,
  name: mealName ?? (mealDishes.length === 1 ? mealDishes[0]?.name : undefined) ?? '',
  number_of_servings: 1,
  servings: mealDishes.flatMap(eatenServingsOf).map((serving) => ({
    ...serving,
    quantity: readNumber(serving.quantity).toFixed(3),
  })),
  cloned_from_meal_id: mealId,
});
