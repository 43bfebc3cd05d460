import { dayOfMeal, scoresByDay } from '../rules/meal-days.ts';
import { countMeal } from './counted-days.ts';
import { transaction, type Database } from './database.ts';
import { expectReward, takeBackReward } from './given-rewards.ts';
import { meals, type KeptMeal, type Meal } from './meals.ts';

/** Writes a new or changed meal into its member's diary, and counts it on the day on which it was logged. */
export function keepMeal(database: Database, meal: KeptMeal): Meal {
  return transaction(database, () => {
    countMeal(database, { before: meals(database).get(meal.id), after: meal });
    expectReward(database, meal);
    return meals(database).save({
      ...meal,
      day: dayOfMeal(meal),
      time: Date.parse(meal.start_at),
      type: meal.meal_type.toLowerCase(),
    });
  });
}

export function removeMeal(database: Database, meal: Meal): void {
  transaction(database, () => {
    countMeal(database, { before: meal });
    takeBackReward(database, meal);
    meals(database).remove({ id: meal.id });
  });
}

/** What the member ate from one day to another, both included. */
export const mealsEaten = (database: Database, username: string, from: string, to: string): Meal[] =>
  meals(database).all({ username }, { by: 'day', from, to });

/** Scores the member's days, each once however often it is asked for. */
export function dayScorer(database: Database, username: string): (day: string) => number | undefined {
  const known = new Map<string, number | undefined>();
  return (day) => {
    if (!known.has(day)) known.set(day, scoresByDay(mealsEaten(database, username, day, day)).get(day));
    return known.get(day);
  };
}
