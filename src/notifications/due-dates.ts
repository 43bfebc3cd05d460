import { add, addMinutes, isSameDay, type Duration } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { mealContainsKivFoodOfMealType, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { newDateWithArgs } from '~/utils/dates';

/** So many minutes after the set meal of that day; none while it isn't logged. */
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

/** So long after something that the member did; none while it isn't done. */
export function calculateTaskRelativeDueDate(
  duration: Duration,
  eventType: string,
  events: readonly ParticipantEvent[],
): Date | undefined {
  const event = events.find(({ event_type }) => event_type === eventType);
  return event && add(newDateWithArgs(event.measured_at), duration);
}
