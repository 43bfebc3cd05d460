import { findFood } from '../../tables/foods.ts';
import { driversOf } from './readiness.ts';

test("butter and steak don't count as high-quality fat", () => {
  const eaten = ['butter', 'olive-oil', 'beef-steak', 'salmon'].map((id) => ({
    food: findFood(id)!,
    grams: 50,
  }));
  const fats = driversOf(eaten).find(({ type }) => type === 'HIGH_QUALITY_FATS');
  expect(fats?.foods.map(({ food }) => food.id)).toEqual(['olive-oil', 'salmon']);
});
