import type { Study } from '../data/members.ts';
import { addDays } from './days.ts';

/** Stands for a test day that has not been chosen. */
export const NO_TEST_DAY = '9999-01-01';

/** The laboratory needs five weeks from the test day on. */
const RESULTS_DAY = 36;

/** The stored start of a test whose day number `day` is today; before day 1 no test day has been chosen. */
export const startOfStudy = (today: string, day: number) => (day < 1 ? NO_TEST_DAY : addDays(today, -day));

/** Day 1 of the study: set meals and blood tests. */
export const testDayOf = (study: Pick<Study, 'startAt'>) => addDays(study.startAt, 1);

const LAST_SENSOR_DAY = 14;

export const wearsSensor = ({ startAt }: Study, today: string) =>
  today > startAt && today <= addDays(startAt, LAST_SENSOR_DAY);

/** The day on which the first results come and the plan begins, once a test day has been chosen. */
export const resultsDueOn = (study: Pick<Study, 'startAt'> | undefined): string | undefined =>
  study && study.startAt !== NO_TEST_DAY ? addDays(study.startAt, RESULTS_DAY) : undefined;

/** The same day, once it has come; nothing before it is there. */
export function resultsDayOf(study: Pick<Study, 'startAt'> | undefined, today: string): string | undefined {
  const day = resultsDueOn(study);
  return day && day <= today ? day : undefined;
}
