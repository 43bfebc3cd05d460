import { Meal, type MealData } from '~/domain/meal/meal';

const byId = (one: { id: string }, other: { id: string }) => one.id.localeCompare(other.id);

/**
 * Returns the meal as text, without the data that members can't change. `Meal` fills in missing values, so
 * that they don't count as edits.
 */
function write(data: MealData): string {
  const meal = new Meal(data).serialize();
  const dishes = [...meal.dishes].sort(byId).map((dish) => ({
    ...dish,
    servings: [...dish.servings].sort(byId).map(({ food, ...serving }) => ({
      ...serving,
      food: [food.id, food.name, food.photos, food.brand_name],
    })),
  }));
  return JSON.stringify({ ...meal, dishes });
}

/** Whether the member has changed the saved meal. A new meal counts as changed as soon as it has a dish. */
export function hasExistingMealBeenEdited(saved?: MealData, inEdit?: MealData): boolean {
  if (!saved || !inEdit) return Boolean(inEdit?.dishes?.length);
  return write(saved) !== write(inEdit);
}
