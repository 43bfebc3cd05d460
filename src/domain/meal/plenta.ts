/** Plenta, the daily food product, in its two forms. */
export const kivPlentaFoodIds: readonly string[] = [
  '0b1e0000-0000-4000-8000-000000000001',
  '0b1e0000-0000-4000-8000-000000000002',
];

interface DishOfFoods {
  servings: readonly { food: { id: string } }[];
}

export const findPlentaInMeal = <Dish extends DishOfFoods>(meal: {
  dishes?: readonly Dish[];
}): Dish | undefined =>
  meal.dishes?.find(({ servings }) => servings.some(({ food }) => kivPlentaFoodIds.includes(food.id)));

export const mealContainsPlenta = (meal: { dishes?: readonly DishOfFoods[] }): boolean =>
  findPlentaInMeal(meal) !== undefined;
