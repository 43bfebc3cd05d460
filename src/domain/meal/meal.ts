import { AppException } from '~/utils/app-exception';
import { ShortedFloatNumber } from '~/utils/quantities';
import { getTimeZone } from '~/utils/time-zone';
import { uuid } from '~/utils/uuid';

import { Dish, type DishData, type PlainDish } from './dish';
import type { Food, Photo, ServingSize } from './food';
import { prepareMealToSubmit, type MealSubmission } from './meal-submission';
import { calculateDishQuantity, type MeasurementParams } from './measurement';
import { scaleToDish } from './portions';
import { Serving, type ServingData } from './serving';
import type { Unit } from './unit';

/** A meal as plain data. The store, the caches and the screens use this form. */
export interface PlainMeal {
  id: string;
  name?: string;
  dishes: PlainDish[];
  activity_level?: number;
  /** A `MealType`, or the same word in lower case. */
  meal_type?: string;
  photos: Photo[];
  photo: Photo | null;
  start_at?: string;
  start_at_tz?: string;
}

export type MealData = Partial<Omit<PlainMeal, 'dishes'>> & { dishes?: readonly DishData[] };

interface ServingQuantity {
  quantity?: number;
  servingSize?: ServingSize;
  unit?: Unit;
}

/** Use this class for a single change: create it from plain data, change it, and call `serialize` at once. */
export class Meal {
  id: string;
  name?: string;
  dishes: Dish[];
  activity_level?: number;
  meal_type?: string;
  photos: Photo[];
  photo: Photo | null;
  start_at?: string;
  start_at_tz?: string;

  constructor(data: MealData = {}) {
    this.id = data.id || uuid();
    this.name = data.name;
    this.dishes = (data.dishes ?? []).map((dish) => new Dish(dish));
    this.activity_level = data.activity_level;
    this.meal_type = data.meal_type;
    this.photos = data.photos ?? [];
    this.photo = data.photo ?? null;
    this.start_at = data.start_at;
    this.start_at_tz = data.start_at_tz;
  }

  /** Returns a copy with new ids, so that the same meal can be logged again. */
  static cloneMeal(meal: MealData): Meal {
    const dishes = meal.dishes?.map((dish) => ({
      ...dish,
      id: uuid(),
      servings: dish.servings.map((serving) => ({ ...serving, id: uuid() })),
    }));
    return new Meal({ ...meal, id: uuid(), dishes });
  }

  serialize(): PlainMeal {
    return { ...this, dishes: this.dishes.map((dish) => dish.serialize()) };
  }

  prepareToSubmit(): MealSubmission {
    return prepareMealToSubmit(this);
  }

  setStartTime(startAt: string) {
    this.start_at = startAt;
    this.start_at_tz = getTimeZone();
  }

  insertDish(dish: DishData) {
    this.dishes.push(new Dish(dish));
  }

  removeDish(dishId: string) {
    this.dishes = this.dishes.filter(({ id }) => id !== dishId);
  }

  updateDishMeasurement(dishId: string, measurement: MeasurementParams) {
    const dish = this.findDish(dishId, 'updating measurement');
    Object.assign(dish, calculateDishQuantity(dish, measurement));
  }

  insertServingIntoDish(dishId: string, serving: ServingData, atEnd = false) {
    const { servings } = this.findDish(dishId, 'inserting a serving');
    servings.splice(atEnd ? servings.length : 0, 0, new Serving(serving));
  }

  insertServingsIntoDish(dishId: string, servings: readonly ServingData[]) {
    const dish = this.findDish(dishId, 'inserting a serving');
    dish.servings.unshift(...servings.map((serving) => new Serving(serving)));
  }

  /**
   * Replaces a serving. `serving` has the amount that the member ate. The dish stores the amount for all its
   * portions.
   */
  updateServingFromDish(dishId: string, serving: ServingData) {
    const dish = this.findDish(dishId, 'updating a serving');
    replaceServing(dish, serving.id, serving);
  }

  updateServingQuantityFromDish(
    dishId: string,
    servingId: string,
    { quantity, servingSize, unit }: ServingQuantity,
  ) {
    const dish = this.findDish(dishId, 'updating a serving');
    const serving = dish.servings.find(({ id }) => id === servingId);
    if (!serving) return;
    const held = quantity ? scaleToDish(quantity, dish) : serving.quantity;
    serving.quantity = ShortedFloatNumber(held, { decimalPlaces: 3 });
    serving.serving_size = servingSize ?? null;
    serving.unit = servingSize ? null : (unit ?? serving.unit);
  }

  removeServingFromDish(dishId: string, servingId: string) {
    const dish = this.findDish(dishId, 'removing a serving');
    const removed = dish.servings.find(({ id }) => id === servingId);
    dish.servings = dish.servings.filter((held) => held !== removed);
    // New foods are usually added at the start, so the last one is the oldest.
    if (removed) replaceNameAndPicture(dish, removed.food, dish.servings.at(-1)?.food);
  }

  removeUnmatchedServingFromDish(dishId: string, servingId: string) {
    const dish = this.findDish(dishId, 'removing a serving');
    dish.unmatched_servings = dish.unmatched_servings?.filter(({ id }) => id !== servingId);
  }

  /** Replaces a food. If the dish has no other foods, it gets the name of the new one. */
  replaceServingFromDish(dishId: string, servingId: string, newServing: ServingData) {
    const dish = this.findDish(dishId, 'replacing a serving');
    const replaced = dish.servings.find(({ id }) => id === servingId);
    replaceServing(dish, servingId, newServing);
    if (replaced) replaceNameAndPicture(dish, replaced.food, newServing.food);
    const [only, ...others] = dish.servings;
    if (only?.food.name && others.length === 0) dish.name = only.food.name;
  }

  private findDish(dishId: string, doing: string): Dish {
    const dish = this.dishes.find(({ id }) => id === dishId);
    if (!dish) throw new AppException(`Dish can not be found while ${doing}. Dish id: ${dishId}`);
    return dish;
  }
}

/** Gives a dish the name and picture of another food, if it still has those of a food that was removed. */
function replaceNameAndPicture(dish: Dish, gone: Food, next: Food | undefined) {
  if (!next || dish.servings.some(({ food }) => food.id === gone.id)) return;
  if (dish.name === gone.name) dish.name = next.name;
  const [picture] = gone.photos ?? [];
  if (picture && dish.photos?.[0]?.url === picture.url) dish.photos = next.photos;
}

function replaceServing(dish: Dish, servingId: string, data: ServingData) {
  const serving = new Serving(data);
  serving.quantity = scaleToDish(serving.quantity, dish);
  dish.servings = dish.servings.map((held) => (held.id === servingId ? serving : held));
}
