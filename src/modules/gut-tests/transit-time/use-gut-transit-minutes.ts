import { addDays, differenceInMinutes, startOfMinute } from 'date-fns';
import { useState } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { useCompletedSetMealsOnDateRange } from '~/shared/test-programme/set-meals/use-completed-set-meals';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useStudyStartDate } from '~/store/slices/auth-selectors';

/** Barcode of the blue cookies. */
const BLUE_MEAL = 'MEAL-99';
const LAST_DAY = 14;

/**
 * Returns the minutes from eating the blue cookies to the first blue stool, or `undefined` until both are
 * logged. If the result is negative, one of the times is wrong.
 */
export function useGutTransitMinutes(): number | undefined {
  const [now] = useState(() => new Date());
  const start = useStudyStartDate() ?? now;
  const { completedSetMeals } = useCompletedSetMealsOnDateRange(start, addDays(start, LAST_DAY));
  const { completedEvents } = useParticipantEvents();

  const blueMeal = completedSetMeals?.find(
    ({ dishes }) => dishes[0]?.servings[0]?.product?.barcode === BLUE_MEAL,
  );
  const seen = completedEvents.find(({ event_type }) => event_type === ParticipantEventKey.LogGutTransitTime);
  if (!blueMeal || !seen) return undefined;
  // Ignores the seconds, so that the result matches the two times that the member sees.
  return differenceInMinutes(startOfMinute(seen.measured_at), startOfMinute(blueMeal.start_at));
}
