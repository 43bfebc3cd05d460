import { mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getTimeZone } from '~/utils/time-zone';

const two = '2-digit';
const fields = { year: 'numeric', month: two, day: two, hour: two, minute: two, second: two } as const;

/** The moment at which the phone shows what the clocks there showed then. */
function showSameClock(moment: string, timeZone: string): string {
  try {
    // Swedes write the year first, and count hours to 24.
    const clock = new Intl.DateTimeFormat('sv-SE', { ...fields, timeZone }).format(new Date(moment));
    const [year = 0, month = 1, day, hour, minute, second] = clock.match(/\d+/g)?.map(Number) ?? [];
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
