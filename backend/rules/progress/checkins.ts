import { measureTexts, measureTypes, type MeasureType, type Suggestion } from '../../tables/diet-measures.ts';
import { addDays, countDays } from '../days.ts';
import { measureDiet } from '../scores/diet-measures.ts';
import type { Meal } from '../scores/meal.ts';

/** Returns the Sunday on or before the day. Check-in weeks begin on a Sunday in every country. */
export const sundayOf = (day: string): string => addDays(day, -new Date(day).getUTCDay());

const MOST_SUGGESTIONS = 3;
const WEAKEST_FIRST = ['BAD', 'POOR', 'GOOD'];

/**
 * Returns what to improve next, based on the meals of a week, the weakest first. Without meals, returns the
 * first measures of the list.
 */
export function suggestFor(meals: readonly Meal[], week: string): MeasureType[] {
  const measured = measureDiet(meals, week, addDays(week, 6));
  if (measured.length === 0) return measureTypes.slice(0, MOST_SUGGESTIONS);
  const toImprove = measured.filter(({ isPastBest }) => !isPastBest);
  return WEAKEST_FIRST.flatMap((wanted) => toImprove.filter(({ band }) => band === wanted))
    .slice(0, MOST_SUGGESTIONS)
    .map(({ type }) => type);
}

const A_SUNDAY = '2020-01-05';

/** Returns a suggestion for the measure. It changes every week, but stays the same within a week. */
export function suggestionOf(type: MeasureType, week: string): Suggestion {
  const { suggestions } = measureTexts[type];
  const weeks = Math.floor(countDays(A_SUNDAY, week) / 7);
  return suggestions.at(weeks % suggestions.length)!;
}
