import { readPortions } from '~/domain/meal/portions';
import { GRAMS_IN, isWeight, type Unit } from '~/domain/meal/unit';

import { findFood, type Food, type Nutrients } from '../../tables/foods.ts';
import type { Dish, Serving } from './meal.ts';
import { densityOf } from './volumes.ts';

export interface EatenFood {
  food: Food;
  /** In millilitres for foods whose portions are in millilitres. */
  grams: number;
}

/** Returns the foods that the member ate from these dishes. Uncooked foods are converted to cooked ones. */
export function eatenFoodsOf(dishes: readonly Dish[]): EatenFood[] {
  return dishes.flatMap(({ serves, serves_eaten, servings }) => {
    const share = readPortions(serves_eaten) / (readPortions(serves) || 1);
    return servings.flatMap((serving) => {
      const food = findFood(serving.food.id);
      if (!food) return [];
      const grams = gramsOf(serving, food) * share * Number(serving.eaten ?? 1);
      if (grams === 0) return [];
      // Converts the weight of uncooked food, such as dry pasta, to its cooked weight.
      return food.cooked
        ? { food: food.cooked.food, grams: grams * food.cooked.weightFactor }
        : { food, grams };
    });
  });
}

function gramsOf({ quantity, unit, serving_size }: Serving, food: Food): number {
  const count = Number(quantity ?? 0);
  const portion = Number(serving_size?.amount ?? 0);
  // Ignores the food's density. Older entries store a spoon of oil as 14 ml, newer ones as 14 g, and both
  // mean the same.
  if (portion > 0) return count * portion * GRAMS_IN[serving_size?.unit ?? 'g'];
  return count * (unit ? gramsIn(unit, food) : (food.portions[0]?.amount ?? 0));
}

const gramsIn = (unit: Unit, food: Food): number => GRAMS_IN[unit] * (isWeight(unit) ? 1 : densityOf(food));

const NOTHING: Nutrients = {
  calories: 0,
  carbohydrate: 0,
  sugar: 0,
  fibre: 0,
  protein: 0,
  fat: 0,
  saturatedFat: 0,
  sodium: 0,
};

const NUTRIENTS = Object.keys(NOTHING) as (keyof Nutrients)[];

/** Returns the nutrients in this amount of the food. They are all 0 if the food's nutrients are unknown. */
export function nutrientsOf({ food: { nutrients = NOTHING }, grams }: EatenFood): Nutrients {
  const scaled = { ...NOTHING };
  for (const name of NUTRIENTS) scaled[name] = (nutrients[name] * grams) / 100;
  return scaled;
}

export function totalOf(eaten: readonly EatenFood[]): Nutrients {
  const total = { ...NOTHING };
  for (const nutrients of eaten.map(nutrientsOf)) {
    for (const name of NUTRIENTS) total[name] += nutrients[name];
  }
  return total;
}
