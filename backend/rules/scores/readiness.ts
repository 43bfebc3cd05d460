import type { Food } from '../../tables/foods.ts';
import { nutrientsOf, type EatenFood } from './eaten-foods.ts';
import { hasPoorFat } from './food-factors.ts';
import { plantsIn } from './meal-score.ts';

const HEALTHY_PROTEIN = ['dairy', 'egg', 'fish', 'nut', 'poultry', 'pulse', 'whole grain'];

/** Functions that return how many grams of a healthy nutrient a food contains. */
const NUTRIENT_DRIVERS = {
  HIGH_QUALITY_FATS: (eaten: EatenFood) => {
    const { fat, saturatedFat } = nutrientsOf(eaten);
    return hasPoorFat(eaten.food) ? 0 : fat - saturatedFat;
  },
  FIBRE: (eaten: EatenFood) => nutrientsOf(eaten).fibre,
  PROTEIN_QUALITY: (eaten: EatenFood) =>
    HEALTHY_PROTEIN.includes(eaten.food.kind) ? nutrientsOf(eaten).protein : 0,
};

export interface Driver {
  type: keyof typeof NUTRIENT_DRIVERS | 'PLANT_DIVERSITY';
  value: number;
  foods: { food: Food; value: number }[];
}

const LEAST_GRAMS = 0.5;

/**
 * Returns how much good fat, fibre, good protein and how many plants were eaten, and which foods they came
 * from.
 */
export function driversOf(eaten: readonly EatenFood[]): Driver[] {
  const plants = plantsIn(eaten);
  const drivers: Driver[] = Object.entries(NUTRIENT_DRIVERS).map(([type, gramsOf]) => {
    const grams = new Map<Food, number>();
    for (const one of eaten) grams.set(one.food, (grams.get(one.food) ?? 0) + gramsOf(one));
    return {
      type: type as keyof typeof NUTRIENT_DRIVERS,
      value: [...grams.values()].reduce((sum, value) => sum + value, 0),
      foods: [...grams]
        .map(([food, value]) => ({ food, value }))
        .filter(({ value }) => value >= LEAST_GRAMS)
        .sort((one, other) => other.value - one.value),
    };
  });
  drivers.push({
    type: 'PLANT_DIVERSITY',
    value: plants.length,
    foods: plants.map((food) => ({ food, value: 1 })),
  });
  return drivers;
}
