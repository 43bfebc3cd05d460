import { isTestMeal } from '../../tables/foods.ts';
import { addDays, dayOf, daysBetween, hourOf, isTimeZone } from '../days.ts';
import type { Body } from './body.ts';
import { eatenFoodsOf, type EatenFood } from './eaten-foods.ts';
import type { KeptMeal, Meal } from './meal.ts';
import { scoreTogether } from './meal-score.ts';

type MealTime = Pick<KeptMeal, 'start_at' | 'start_at_tz'>;

export const timeZoneOf = ({ start_at_tz }: Pick<MealTime, 'start_at_tz'>) =>
  isTimeZone(start_at_tz) ? start_at_tz : 'UTC';

/** Returns the local day on which the member ate the meal. */
export const dayOfMeal = (meal: MealTime): string => dayOf(meal.start_at, timeZoneOf(meal));

/**
 * Returns the local day of `logged_at`. The meal counts for the streak on this day, even if it was eaten
 * earlier.
 */
export const dayLogged = ({
  logged_at,
  start_at_tz,
  logged_tz = start_at_tz,
}: Pick<KeptMeal, 'logged_at' | 'logged_tz' | 'start_at_tz'>): string =>
  dayOfMeal({ start_at: logged_at, start_at_tz: logged_tz });

/** Returns the local time of the meal in hours: 18:30 gives 18.5. */
export const hourOfMeal = (meal: MealTime): number => hourOf(meal.start_at, timeZoneOf(meal));

/** Returns the foods that the member ate by choice, without the test meals. */
export const chosenFoodsOf = (meals: readonly Meal[]): EatenFood[] =>
  meals.flatMap(({ dishes }) => eatenFoodsOf(dishes)).filter(({ food }) => !isTestMeal(food));

/** Returns the score of each day. All meals of a day are scored together, like a single one. */
export function scoresByDay(meals: readonly Meal[], body: Body): Map<string, number> {
  const days = Map.groupBy(meals, ({ day }) => day);
  const scores = [...days].map(([day, ofDay]) => [day, scoreTogether(chosenFoodsOf(ofDay), body)] as const);
  return new Map(scores.filter((entry): entry is [string, number] => entry[1] !== undefined));
}

const DAYS_IN_A_DIET = 7;

/** Returns the average score of the seven days up to `lastDay`. Days without a score don't count. */
export function dietScoreUpTo(
  lastDay: string,
  scoreOf: (day: string) => number | undefined,
): number | undefined {
  const days = daysBetween(addDays(lastDay, 1 - DAYS_IN_A_DIET), lastDay);
  const scores = days.map(scoreOf).filter((score) => score !== undefined);
  if (scores.length === 0) return undefined;
  return Math.round(scores.reduce((sum, score) => sum + score, 0) / scores.length);
}
