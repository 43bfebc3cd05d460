import { BLOOD_RESULTS_ON_DAY, type Cohort } from '~/domain/test-programme/study';

import { addDays } from '../days.ts';

export interface Study {
  type: 'PRODUCT1' | 'PRODUCT1_P3';
  cohort: Cohort;
  country?: 'GB' | 'US';
  /** The local day before the test day, yyyy-MM-dd. */
  startAt: string;
  /** Study day of the first results. Default: `BLOOD_RESULTS_ON_DAY`. */
  resultsOnDay?: number;
  bloodTests: ('TASSO' | 'DBS' | 'NIGHTINGALE')[];
  setMealType: 'TWO_DAY_MUFFINS' | 'ONE_DAY_MUFFINS' | 'ONE_DAY_COOKIES';
  sensor: 'LIBRE_14_DAY' | 'LIBRE_2_PLUS' | 'LIBRE_3';
  /** The member's account in the app of the sensor's maker. */
  sensorAccount?: { email: string; password: string };
  /** Kit for the retest. Default: `GUT_RETEST_KIT`, which only tests the gut. */
  retestKit?: 'EFFICACY_GUT_RETEST_KIT' | 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY';
}

/** Stands for a test day that has not been chosen. */
export const NO_TEST_DAY = '9999-01-01';

// Day 1 of the study is the test day, with set meals and blood tests. The day before is day -1: there is no day 0.

/**
 * Returns the `startAt` of a study in which today is day number `day`. For 0, no test day has been chosen.
 */
export const startOfStudy = (today: string, day: number) =>
  day === 0 ? NO_TEST_DAY : addDays(today, day > 0 ? -day : -day - 1);

/** The date of a day of the study. */
export const dayOfStudy = ({ startAt }: Pick<Study, 'startAt'>, day: number) =>
  addDays(startAt, day > 0 ? day : day + 1);

export const testDayOf = (study: Pick<Study, 'startAt'>) => dayOfStudy(study, 1);

const LAST_SENSOR_DAY = 14;

export const hasSensor = ({ type }: Pick<Study, 'type'>) => type === 'PRODUCT1_P3';

/** Whether the member may still wear the sensor, and no longer has to eat test meals. */
export const canExperiment = (study: Study, today: string) =>
  hasSensor(study) && today > testDayOf(study) && today <= addDays(study.startAt, LAST_SENSOR_DAY);

/** Returns the planned day of the first results, or `undefined` if no test day has been chosen. */
export const resultsDueOn = (
  study: Pick<Study, 'startAt' | 'resultsOnDay'> | undefined,
): string | undefined =>
  study && study.startAt !== NO_TEST_DAY
    ? dayOfStudy(study, study.resultsOnDay ?? BLOOD_RESULTS_ON_DAY)
    : undefined;
