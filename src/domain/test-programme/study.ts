import type { TimeAfterBreakfast } from '~/domain/set-meals/blood-test-times';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';

export const SupportedCountry = { GB: 'GB', US: 'US' } as const;
export type SupportedCountry = (typeof SupportedCountry)[keyof typeof SupportedCountry];

/** For members without a study country. */
export const DEFAULT_STUDY_COUNTRY: SupportedCountry = SupportedCountry.GB;

export const StudyType = { Product1: 'PRODUCT1', Product1P3: 'PRODUCT1_P3' } as const;
export type StudyType = (typeof StudyType)[keyof typeof StudyType];

export const Cohort = { UJ: 'UJ', LL: 'LL', NS: 'NS', ALL: '*' } as const;
export type Cohort = (typeof Cohort)[keyof typeof Cohort];

export const CgmSensorType = {
  LIBRE_14_DAY: 'LIBRE_14_DAY',
  LIBRE_2_PLUS: 'LIBRE_2_PLUS',
  LIBRE_3: 'LIBRE_3',
} as const;
export type CgmSensorType = (typeof CgmSensorType)[keyof typeof CgmSensorType];

export const BloodTestType = { TASSO: 'TASSO', DBS: 'DBS', NIGHTINGALE: 'NIGHTINGALE' } as const;
export type BloodTestType = (typeof BloodTestType)[keyof typeof BloodTestType];

/** The box of standardised test meals that came with the kit. */
export const BoxSetMealType = {
  TWO_DAY_MUFFINS: 'TWO_DAY_MUFFINS',
  ONE_DAY_MUFFINS: 'ONE_DAY_MUFFINS',
  ONE_DAY_COOKIES: 'ONE_DAY_COOKIES',
} as const;
export type BoxSetMealType = (typeof BoxSetMealType)[keyof typeof BoxSetMealType];

export interface StudyBloodTest {
  /** A local date. */
  date: string;
  time_after_breakfast: TimeAfterBreakfast;
  blood_test_type: BloodTestType;
}

/** The study day on which members get the results of their blood. */
export const BLOOD_RESULTS_ON_DAY = 16;

/** Members are told to wait this many days longer for their gut results than the laboratory expects. */
export const GUT_RESULTS_MARGIN_DAYS = 5;

/** The member's data for the test programme, as the server sends it. */
export interface Study {
  study: StudyType;
  cohort: Cohort;
  country?: SupportedCountry;
  /** The day before the main test day; in the year 9999 while none is chosen. */
  start_at?: string;
  end_at?: string;
  barcode?: string;
  cgm_sensor_type?: CgmSensorType;
  /** The kind of box; the meals themselves are `set_meals`. */
  set_meal_type?: BoxSetMealType;
  set_meals?: SetMealConfig[];
  blood_test_type?: BloodTestType;
  blood_tests?: StudyBloodTest[];
  /** A time with seconds, such as "08:00:00". */
  breakfast_time?: string;
}

export const isStudyUser = (studyType: StudyType): boolean => studyType === StudyType.Product1P3;

/**
 * Returns the study with the cohort "NS", except for members of `PRODUCT1_P3`. Only there, the other cohorts
 * have a meaning.
 */
export const withEffectiveCohort = (study: Study): Study =>
  isStudyUser(study.study) ? study : { ...study, cohort: Cohort.NS };
