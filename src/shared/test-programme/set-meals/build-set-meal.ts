import { Dish } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';
import { Meal, type MealData } from '~/domain/meal/meal';
import type { MealType } from '~/domain/meal/meal-type';
import { Serving } from '~/domain/meal/serving';
import { getFoods } from '~/services/monolith/food-requests';
import type { AppDispatch } from '~/store/store';
import { AppException } from '~/utils/app-exception';
import { FormatQuantityForBackend } from '~/utils/quantities';
import { getTimeZone } from '~/utils/time-zone';

async function findSetMealFood(dispatch: AppDispatch, barcode: string, country: string | undefined) {
  const { results } = await getFoods(dispatch, { barcode, country, withScores: false });
  const [food] = results;
  if (!food) throw new AppException('Unable to get set meal food, barcode returned 0 results');
  return food;
}

/**
 * Returns the serving size and the product with this barcode. Packs of different sizes contain the same food.
 */
const packOf = ({ serving_sizes, products }: Food, barcode: string) => ({
  serving_size: serving_sizes?.[0] ?? null,
  product: products?.find((product) => product.barcode === barcode) ?? products?.[0],
});

/** Returns the meal to log for a set meal. `quantity` is the share that was eaten: 1 means all of it. */
export async function createNewSetMealObject(
  dispatch: AppDispatch,
  country: string | undefined,
  mealType: MealType | undefined,
  quantity: number | undefined,
  barcode: string | undefined,
  startAt: string | undefined,
): Promise<Meal> {
  if (!mealType || quantity === undefined || !barcode || !startAt) {
    throw new AppException('Unable create set meal DTO, required fields are undefined.');
  }
  const food = await findSetMealFood(dispatch, barcode, country);
  const timing = { start_at: startAt, start_at_tz: getTimeZone() };
  const serving = {
    ...Serving.initFromFood(food),
    ...packOf(food, barcode),
    eaten: FormatQuantityForBackend(quantity),
  };
  const dish = { ...Dish.initFromServing(serving), ...timing };
  return new Meal({ meal_type: mealType, dishes: [dish], ...timing });
}

interface SetMealChanges {
  dispatch: AppDispatch;
  country?: string;
  setMealToEdit?: MealData;
  setMealType?: MealType;
  setMealQuantityEaten?: number;
  selectedSetMealBarcode?: string;
  /** In ISO 8601 format. */
  selectedMeasurementTime?: string;
}

/** Returns the logged set meal with the member's changes. */
export async function updateSetMealObject(changes: SetMealChanges): Promise<Meal> {
  const { dispatch, country, setMealToEdit, setMealType, setMealQuantityEaten } = changes;
  const { selectedSetMealBarcode: barcode, selectedMeasurementTime: startAt } = changes;
  if (!setMealToEdit) throw new AppException('Unable update set meal DTO, setMealToEdit is undefined.');
  const meal = new Meal(setMealToEdit);
  const dish = meal.dishes[0];
  const serving = dish?.servings[0];
  if (!dish || !serving) return meal;
  if (barcode) {
    const food = await findSetMealFood(dispatch, barcode, country);
    const { id, name, score, photos = [] } = food;
    Object.assign(serving, { food: { id, name, score, photos } }, packOf(food, barcode));
  }
  if (setMealQuantityEaten !== undefined) serving.eaten = setMealQuantityEaten.toFixed(3);
  if (startAt) {
    const timing = { start_at: startAt, start_at_tz: getTimeZone() };
    Object.assign(dish, timing);
    Object.assign(meal, timing);
  }
  dish.name = serving.food.name;
  if (setMealType) meal.meal_type = setMealType;
  return meal;
}
