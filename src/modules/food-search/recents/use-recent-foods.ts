import { useMemo } from 'react';

import { eatenServingsOf } from '~/domain/meal/eaten-servings';
import { useGetRecentMealsQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import type { Query } from '~/shared/lists/Loaded';
import type { RecentFood } from '~/store/slices/confirmable-quantity-modal';

/** Returns the foods of the member's latest meals, each with the amount that they last ate. */
export function useRecentFoods({ limit = 15 } = {}): Query<readonly RecentFood[]> {
  const query = useGetRecentMealsQuery({ limit });
  const meals = query.currentData?.results;
  const currentData = useMemo(() => meals && foodsOf(meals), [meals]);
  return { ...query, currentData };
}

function foodsOf(meals: readonly ServerMeal[]): RecentFood[] {
  const newestFirst = [...meals].sort(
    (one, other) => Date.parse(other.start_at) - Date.parse(one.start_at) || 0,
  );
  const foods = new Map<string, RecentFood>();
  for (const { dishes, start_at } of newestFirst) {
    // Uses the amount that the member ate: one of four servings of a dish with 400 g gives 100 g.
    for (const { food, quantity, unit, serving_size } of dishes.flatMap(eatenServingsOf)) {
      if (foods.has(food.id)) continue;
      foods.set(food.id, { ...food, photos: food.photos ?? [], quantity, unit, serving_size, start_at });
    }
  }
  return [...foods.values()];
}

export function selectSearchTermFilteredRecentIngredients(
  foods: readonly RecentFood[],
  term = '',
): readonly RecentFood[] {
  const wanted = term.toLowerCase();
  return wanted ? foods.filter(({ name }) => name.toLowerCase().includes(wanted)) : foods;
}
