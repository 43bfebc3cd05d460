import { readPortions } from '~/domain/meal/portions';
import { GRAMS_IN, isWeight, type Unit } from '~/domain/meal/unit';

import { findFood, type Food, type Nutrients } from '../tables/foods.ts';
import type { Dish, Serving } from './meal.ts';
import { densityOf } from './volumes.ts';

export interface EatenFood {
  food: Food;
  /** Of what is drunk, millilitres. */
  grams: number;
}

/** What the member ate of some dishes. */
export function eatenFoodsOf(dishes: readonly Dish[]): EatenFood[] {
  return dishes.flatMap(({ serves, serves_eaten, servings }) => {
    const share = readPortions(serves_eaten) / (readPortions(serves) || 1);
    return servings.flatMap((serving) => {
      const food = findFood(serving.food.id);
      if (!food) return [];
      const grams = gramsOf(serving, food) * share * Number(serving.eaten ?? 1);
      if (grams === 0) return [];
      // What was weighed uncooked is eaten cooked.
      return food.cooked ? { food: food.cooked.food, grams: grams * food.cooked.growsBy } : { food, grams };
    });
  });
}

function gramsOf({ quantity, unit, serving_size }: Serving, food: Food): number {
  const count = Number(quantity ?? 0);
  const portion = Number(serving_size?.amount ?? 0);
  // Portions are told in what the food is counted in, or was: members' older spoons of oil are in millilitres.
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

/** What so much of the food holds; nothing where too little is known of it. */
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
