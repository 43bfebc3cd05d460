import { addDays } from './days.ts';
import type { FirstResults } from './first-results.ts';
import { measure } from './laboratory.ts';
import { NO_TEST_DAY, testDayOf, type Study } from './study.ts';

const RETEST_KIT_AFTER_DAYS = 90;
/** Five weeks after the start, for whoever sends their sample on the day that asks for it. */
const RETEST_RESULTS_AFTER_DAYS = 32;

/** One test kit of a member, and when its results come. */
export interface TestingCycle {
  /** 1 for the first test. */
  number: number;
  configId: string;
  kit: string;
  /** The day on which it begins; unknown until the member chooses it. */
  startAt?: string;
  bloodResultsDay?: string;
  gutResultsDay?: string;
  /** Printed on the box and on its tubes. */
  serial: string;
}

/** What is known of a retest: its day is the member’s choice. */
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

/** The first test, and the retest, whose kit comes three months later. */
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
  // The laboratory keeps the blood of a retest for research, and tells nobody its results.
  const hasResults = startAt && hasStoolTube(retestKit) && stoolOn;
  const gutResultsDay = hasResults ? reached(addDays(stoolOn, RETEST_RESULTS_AFTER_DAYS)) : undefined;
  return [firstTest, { ...kit, kit: retestKit, startAt, gutResultsDay }];
}

export const hasStoolTube = (kit: string) => kit !== 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY';

export const configIdOf = (username: string, number: number) => `${username}-test-${number}`;

/** Printed on the box of a kit, and known from the order on. */
export const boxBarcodeOf = ({ serial, number }: Pick<TestingCycle, 'serial' | 'number'>) =>
  `${serial}-BOX${number}`;

export const kitOf = (username: string, number: number) => ({
  number,
  configId: configIdOf(username, number),
  serial: String(1_000_000 + Math.floor(measure(`${username}-kit-${number}`) * 9_000_000)),
});
