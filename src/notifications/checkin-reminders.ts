import { addWeeks, max, nextSunday, set, startOfToday, startOfYesterday } from 'date-fns';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

/** Whoever stays away for longer is left in peace. */
const WEEKS_AHEAD = 4;

/** On the Sunday with which a week begins, once there are results to look back with. */
export function calculateCheckinReminderInputs(resultsDate: Date | undefined, hasCheckedInToday = false) {
  if (!resultsDate) return [];
  const first = nextSunday(max([resultsDate, hasCheckedInToday ? startOfToday() : startOfYesterday()]));
  const sundays = Array.from({ length: WEEKS_AHEAD }, (_, weeks) => addWeeks(first, weeks));
  return remindOfEach(sundays, (sunday) => [
    remindAt(
      set(sunday, { hours: 10, minutes: 0, seconds: 0, milliseconds: 0 }),
      getReminderContent('weekly-checkin'),
      { path: 'start-checkin' },
    ),
  ]);
}
