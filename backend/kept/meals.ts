import type { Meal } from '../rules/scores/meal.ts';
import { collection } from './collection.ts';

export const meals = collection<Meal>('meal', [
  ['username', 'day'],
  ['username', 'time'],
  ['username', 'type', 'time'],
]);
