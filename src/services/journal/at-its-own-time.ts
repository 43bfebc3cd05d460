import { mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { RecurringEventKeys } from '~/domain/test-programme/task-completion';
import { getTimeZone } from '~/utils/time-zone';

const two = '2-digit';
const fields = { year: 'numeric', month: two, day: two, hour: two, minute: two, second: two } as const;

/** Making a clock takes a hundred times as long as reading it, and a member may have reflected abroad for years. */
const clocks = new Map<string, Intl.DateTimeFormat>();

function clockIn(timeZone: string): Intl.DateTimeFormat {
  // Swedes write the year first, and count hours to 24.
  const clock = clocks.get(timeZone) ?? new Intl.DateTimeFormat('sv-SE', { ...fields, timeZone });
  clocks.set(timeZone, clock);
  return clock;
}

/** The moment at which the phone shows what the clocks there showed then. */
function showSameClock(moment: string, timeZone: string): string {
  try {
    const shown = clockIn(timeZone).format(new Date(moment));
    const [year = 0, month = 1, day, hour, minute, second] = shown.match(/\d+/g)?.map(Number) ?? [];
    return new Date(year, month - 1, day, hour, minute, second).toISOString();
  } catch {
    // An older phone doesn't know every time zone by its name of today.
    return moment;
  }
}

/**
 * Who had dinner in New York and looks at it in London had it that evening all the same, and not at one o’clock the next
 * day. Test meals keep their moment, from which a fast is counted.
 */
export function atItsOwnTime<Meal extends LoggedMeal & { start_at_tz?: string }>(meal: Meal): Meal {
  const here = getTimeZone();
  const { start_at, start_at_tz = here } = meal;
  if (!start_at || start_at_tz === here || mealContainsKivFood(meal)) return meal;
  return { ...meal, start_at: showSameClock(start_at, start_at_tz), start_at_tz: here };
}

/** So does what is asked anew every day. All else keeps its moment, from which deadlines and a sensor's rest are counted. */
export function askedOnItsOwnDay(event: ParticipantEvent): ParticipantEvent {
  const here = getTimeZone();
  const { event_type, measured_at, measured_at_tz } = event;
  if (measured_at_tz === here || !RecurringEventKeys.includes(event_type)) return event;
  return { ...event, measured_at: showSameClock(measured_at, measured_at_tz), measured_at_tz: here };
}
