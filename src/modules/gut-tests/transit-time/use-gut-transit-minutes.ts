import { addDays, differenceInMinutes, startOfMinute } from 'date-fns';
import { useState } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { useCompletedSetMealsOnDateRange } from '~/shared/test-programme/set-meals/use-completed-set-meals';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useStudyStartDate } from '~/store/slices/auth-selectors';

/** The set meal with the blue dye. */
const BLUE_MEAL = 'MEAL-99';
const LAST_DAY = 14;

/** From the blue cookies to the first blue stool, once both are logged. Below 0, one of the times is wrong. */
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
  // As the member reads the two times.
  return differenceInMinutes(startOfMinute(seen.measured_at), startOfMinute(blueMeal.start_at));
}
