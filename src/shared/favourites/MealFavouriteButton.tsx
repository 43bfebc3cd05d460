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
  /** Hears of the new value once the change has ended, well or not. */
  onSetIsFavourite?: (isFavourite: boolean) => void;
}

/** Keeps a logged meal among the member's recipes. */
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

/** A recipe of one serving: what was eaten. It gets ids of its own as it is saved, the same with each try. */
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
