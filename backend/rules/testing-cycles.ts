import type { Study } from '../data/members.ts';
import { addDays } from './days.ts';
import { measure } from './laboratory.ts';
import { NO_TEST_DAY, resultsDayOf, testDayOf } from './study.ts';

/** The gut takes the laboratory two weeks longer than the blood. */
export const GUT_RESULTS_AFTER_DAYS = 14;
const RETEST_KIT_AFTER_DAYS = 90;
const RETEST_RESULTS_AFTER_DAYS = 35;

/** One test kit of a member, and when its results come. */
export interface TestingCycle {
  /** 1 for the first test. */
  number: number;
  configId: string;
  kit: string;
  /** A day, or the moment at which it begins for the member; unknown until they choose it. */
  startAt?: string;
  bloodResultsDay?: string;
  gutResultsDay?: string;
  /** Printed on the box and on its tubes. */
  serial: string;
}

type TestedStudy = Pick<Study, 'startAt' | 'type' | 'resultsOnDay' | 'retestKit'>;

/** What is known of a retest: its day is the member’s choice. */
interface Retest {
  startAt?: string;
  hasStoolSample: boolean;
}

const reached = (day: string | undefined, today: string) => (day && day <= today ? day : undefined);

/** The first test, and the retest, whose kit comes three months later. */
export function testingCyclesOf(
  { id, study }: { id: string; study?: TestedStudy },
  retestOf: (configId: string) => Retest,
  today: string,
): TestingCycle[] {
  if (!study) return [];
  const cycles = [firstCycle(id, study, today)];
  if (study.startAt !== NO_TEST_DAY && addDays(study.startAt, RETEST_KIT_AFTER_DAYS) <= today) {
    const kit = kitOf(id, 2);
    const { startAt, hasStoolSample } = retestOf(kit.configId);
    const resultsDay = startAt && addDays(startAt.slice(0, 10), RETEST_RESULTS_AFTER_DAYS);
    const { retestKit = 'GUT_RETEST_KIT' } = study;
    // The laboratory keeps the blood of a retest for research, and tells nobody its results.
    const gutResultsDay = hasStoolTube(retestKit) && hasStoolSample ? reached(resultsDay, today) : undefined;
    cycles.push({ ...kit, kit: retestKit, startAt, gutResultsDay });
  }
  return cycles;
}

export const hasStoolTube = (kit: string) => kit !== 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY';

function firstCycle(username: string, study: TestedStudy, today: string): TestingCycle {
  const bloodResultsDay = resultsDayOf(study, today);
  return {
    ...kitOf(username, 1),
    kit: study.type,
    startAt: study.startAt === NO_TEST_DAY ? undefined : testDayOf(study),
    bloodResultsDay,
    gutResultsDay: reached(bloodResultsDay && addDays(bloodResultsDay, GUT_RESULTS_AFTER_DAYS), today),
  };
}

export const configIdOf = (username: string, number: number) => `${username}-test-${number}`;

/** Printed on the box of a kit, and known from the order on. */
export const boxBarcodeOf = ({ serial, number }: Pick<TestingCycle, 'serial' | 'number'>) =>
  `${serial}-BOX${number}`;

export const kitOf = (username: string, number: number) => ({
  number,
  configId: configIdOf(username, number),
  serial: String(1_000_000 + Math.floor(measure(`${username}-kit-${number}`) * 9_000_000)),
});
