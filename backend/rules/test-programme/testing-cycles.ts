import { addDays } from '../days.ts';
import type { FirstResults } from './first-results.ts';
import { measure } from './laboratory.ts';
import { NO_TEST_DAY, testDayOf, type Study } from './study.ts';

const RETEST_KIT_AFTER_DAYS = 90;
/** Days between sending the stool sample of a retest and its results. */
const RETEST_RESULTS_AFTER_DAYS = 32;

/** One test kit of a member, and when its results come. */
export interface TestingCycle {
  /** 1 for the first test. */
  number: number;
  configId: string;
  kit: string;
  /** First day of the test. Missing until the member has chosen it. */
  startAt?: string;
  bloodResultsDay?: string;
  gutResultsDay?: string;
  /** Printed on the box and on its tubes. */
  serial: string;
}

/** The parts of a retest that depend on the member. */
interface Retest {
  startAt?: string;
  /** The day on which the member sent their stool sample. */
  stoolOn?: string;
}

interface Tested {
  id: string;
  study?: Pick<Study, 'startAt' | 'type' | 'retestKit'>;
  firstResults: FirstResults;
  retestOf: (configId: string) => Retest;
  today: string;
}

/** Returns the member's first test and, once its kit is due, the retest. */
export function testingCyclesOf({ id, study, firstResults, retestOf, today }: Tested): TestingCycle[] {
  if (!study) return [];
  const reached = (day: string | undefined) => (day && day <= today ? day : undefined);
  const firstTest: TestingCycle = {
    ...kitOf(id, 1),
    kit: study.type,
    startAt: study.startAt === NO_TEST_DAY ? undefined : testDayOf(study),
    bloodResultsDay: reached(firstResults.bloodOn),
    gutResultsDay: reached(firstResults.gutOn),
  };
  if (study.startAt === NO_TEST_DAY || addDays(study.startAt, RETEST_KIT_AFTER_DAYS) > today)
    return [firstTest];

  const kit = kitOf(id, 2);
  const { startAt, stoolOn } = retestOf(kit.configId);
  const { retestKit = 'GUT_RETEST_KIT' } = study;
  // Only the stool sample of a retest has results. The blood sample is used for research.
  const hasResults = startAt && hasStoolTube(retestKit) && stoolOn;
  const gutResultsDay = hasResults ? reached(addDays(stoolOn, RETEST_RESULTS_AFTER_DAYS)) : undefined;
  return [firstTest, { ...kit, kit: retestKit, startAt, gutResultsDay }];
}

export const hasStoolTube = (kit: string) => kit !== 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY';

export const configIdOf = (username: string, number: number) => `${username}-test-${number}`;

export const boxBarcodeOf = ({ serial, number }: Pick<TestingCycle, 'serial' | 'number'>) =>
  `${serial}-BOX${number}`;

export const kitOf = (username: string, number: number) => ({
  number,
  configId: configIdOf(username, number),
  serial: String(1_000_000 + Math.floor(measure(`${username}-kit-${number}`) * 9_000_000)),
});
