import { BLOOD_RESULTS_ON_DAY, type Cohort } from '~/domain/test-programme/study';

import { addDays } from './days.ts';

export interface Study {
  type: 'PRODUCT1' | 'PRODUCT1_P3';
  cohort: Cohort;
  country?: 'GB' | 'US';
  /** The local day before the test day, yyyy-MM-dd. */
  startAt: string;
  /** The study day on which the first results come, where it isn't the usual one. */
  resultsOnDay?: number;
  bloodTests: ('TASSO' | 'DBS' | 'NIGHTINGALE')[];
  setMealType: 'TWO_DAY_MUFFINS' | 'ONE_DAY_MUFFINS' | 'ONE_DAY_COOKIES';
  sensor: 'LIBRE_14_DAY' | 'LIBRE_2_PLUS' | 'LIBRE_3';
  /** The member's account in the app of the sensor's maker. */
  sensorAccount?: { email: string; password: string };
  /** What comes for the retest, where it isn't the kit for the gut alone. */
  retestKit?: 'EFFICACY_GUT_RETEST_KIT' | 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY';
}

/** Stands for a test day that has not been chosen. */
export const NO_TEST_DAY = '9999-01-01';

// Day 1 of the study is the test day, with set meals and blood tests. The day before is day -1: there is no day 0.

/** The stored start of a test whose day number `day` is today; 0 while no test day has been chosen. */
export const startOfStudy = (today: string, day: number) =>
  day === 0 ? NO_TEST_DAY : addDays(today, day > 0 ? -day : -day - 1);

/** The date of a day of the study. */
export const dayOfStudy = ({ startAt }: Pick<Study, 'startAt'>, day: number) =>
  addDays(startAt, day > 0 ? day : day + 1);

export const testDayOf = (study: Pick<Study, 'startAt'>) => dayOfStudy(study, 1);

const LAST_SENSOR_DAY = 14;

export const hasSensor = ({ type }: Pick<Study, 'type'>) => type === 'PRODUCT1_P3';

/** Whether the sensor may be on, and the test doesn’t say any more what the member eats. */
export const canExperiment = (study: Study, today: string) =>
  hasSensor(study) && today > testDayOf(study) && today <= addDays(study.startAt, LAST_SENSOR_DAY);

/** The day for which the first results are planned, once a test day has been chosen. */
export const resultsDueOn = (
  study: Pick<Study, 'startAt' | 'resultsOnDay'> | undefined,
): string | undefined =>
  study && study.startAt !== NO_TEST_DAY
    ? dayOfStudy(study, study.resultsOnDay ?? BLOOD_RESULTS_ON_DAY)
    : undefined;
