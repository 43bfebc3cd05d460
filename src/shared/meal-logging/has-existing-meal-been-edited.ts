import { Meal, type MealData } from '~/domain/meal/meal';

const byId = (one: { id: string }, other: { id: string }) => one.id.localeCompare(other.id);

/** The meal as text, without what members can't change. Both meals are written the same way: an edit fills gaps. */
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

/** Whether the meal in edit differs from the saved one. A meal that was never saved does as soon as it has a dish. */
export function hasExistingMealBeenEdited(saved?: MealData, inEdit?: MealData): boolean {
  if (!saved || !inEdit) return Boolean(inEdit?.dishes?.length);
  return write(saved) !== write(inEdit);
}
