import { add, addMinutes, isSameDay, type Duration } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { mealContainsKivFoodOfMealType, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { newDateWithArgs } from '~/utils/dates';

/** Returns the time `minutes` after the set meal of this day, or `undefined` if the meal isn't logged. */
export function calculateSetMealRelativeDueDate(
  day: Date,
  minutes: number,
  mealType: MealType,
  meals: readonly LoggedMeal[],
): Date | undefined {
  const meal = meals.find(
    (candidate) =>
      mealContainsKivFoodOfMealType(candidate, mealType) &&
      isSameDay(newDateWithArgs(candidate.start_at), day),
  );
  return meal && addMinutes(newDateWithArgs(meal.start_at), minutes);
}

/** Returns the time `duration` after the event, or `undefined` if there is no such event. */
export function calculateTaskRelativeDueDate(
  duration: Duration,
  eventType: string,
  events: readonly ParticipantEvent[],
): Date | undefined {
  const event = events.find(({ event_type }) => event_type === eventType);
  return event && add(newDateWithArgs(event.measured_at), duration);
}
