import { addDays, endOfDay, isToday, isWithinInterval, startOfDay } from 'date-fns';

import { newDateWithArgs } from '~/utils/dates';

import { ParticipantEventKey } from './participant-event-keys';
import type { ParticipantEvent } from './participant-events';
import { getDayNumber } from './programme-days';

/** One test or retest of the member. */
export interface TestConfiguration {
  /**
   * Id of the test. The events and results of a retest contain this id, but those of the first test don't.
   */
  test_config_id: string;
  /** 1 for the first test, 2 for the first retest and so on. */
  testing_cycle: number;
  /** Null while the member has not chosen it. */
  test_start_date: string | null;
  /** For a retest, the kind of its kit. */
  test_configuration_type: string;
  /** Barcode on the box of the kit. */
  barcode?: string | null;
  /** Barcodes on the tubes of the kit. */
  identifiers?: { STOOL?: string | null; BLOOD?: string | null };
}

export type StartedTest = TestConfiguration & { startDate: Date };

/** The fields of a test result that are needed here. */
interface ResultOfTest {
  test_config_id?: string | null;
  testing_cycle: number;
  results: { microbiome?: unknown };
}

/** The day on which a retest becomes active, counted from its start. */
export const MAX_DAYS_BEFORE_RETEST_START = -7;

/** In days, by the kind of kit. */
export const lengthOfRetest = { GUT_RETEST_KIT: 4 } as const;

/** A retest stays active until the end of the ninth day after its start. */
export const calculateRetestOverdueEndDate = (start: Date): Date => endOfDay(addDays(start, 9));

function isActive({ startDate }: StartedTest, day: Date): boolean {
  const start = startOfDay(addDays(startDate, MAX_DAYS_BEFORE_RETEST_START));
  return isWithinInterval(day, { start, end: calculateRetestOverdueEndDate(startDate) });
}

/**
 * Returns the next test for which the member can choose a start date. Retests need the gut results of the
 * test before.
 */
function findTestToStart(
  tests: readonly TestConfiguration[],
  results: readonly ResultOfTest[],
): TestConfiguration | undefined {
  const hasGutResults = (cycle: number) =>
    results.some((result) => result.testing_cycle === cycle && Boolean(result.results.microbiome));
  return tests
    .filter((test) => !test.test_start_date)
    .filter((test) => !results.some((result) => result.test_config_id === test.test_config_id))
    .filter(({ testing_cycle }) => testing_cycle === 1 || hasGutResults(testing_cycle - 1))
    .sort((one, other) => one.testing_cycle - other.testing_cycle)[0];
}

export interface TestsOfDay {
  /** The test with the latest start date. */
  mostRecentTestConfig?: StartedTest;
  /** The test that is running on this day, or that begins within a week. */
  activeTestConfig?: StartedTest;
  /** The active test, or else the last one that has begun. */
  begunTestConfig?: StartedTest;
  /** Day number in the active test: 1 is its start, and -1 the day before. */
  dayInTest: number | null;
  nullStartDateConfig?: TestConfiguration;
}

export function findTestsOfDay(
  tests: readonly TestConfiguration[],
  results: readonly ResultOfTest[],
  day: Date,
): TestsOfDay {
  const started = tests
    .flatMap((test): StartedTest[] =>
      test.test_start_date ? [{ ...test, startDate: newDateWithArgs(test.test_start_date) }] : [],
    )
    .sort((one, other) => Number(one.startDate) - Number(other.startDate));
  const activeTestConfig = started.find((test) => isActive(test, startOfDay(day)));
  return {
    mostRecentTestConfig: started.at(-1),
    activeTestConfig,
    begunTestConfig: activeTestConfig ?? started.filter(({ startDate }) => startDate <= day).at(-1),
    dayInTest: activeTestConfig ? getDayNumber(activeTestConfig.startDate, day) : null,
    nullStartDateConfig: findTestToStart(tests, results),
  };
}

const {
  RetestMicrobiomeSelectStartDate,
  RetestLogYourMeals,
  RetestDescribeCurrentDietSurvey,
  RetestHealthAssessmentSurvey,
  TaskDoGutHealthTest,
  TaskReturnStoolSample,
  TaskFastBeforeBloodTestResearch,
  TaskDoBloodTestResearch,
  TaskReturnBloodSample,
} = ParticipantEventKey;

const firstDays = {
  setup: [RetestMicrobiomeSelectStartDate],
  1: [RetestLogYourMeals, RetestDescribeCurrentDietSurvey, RetestHealthAssessmentSurvey],
};

/** The tasks of a retest by the kind of its kit, then by its day. */
export const RetestTasksMap: Readonly<Record<string, Record<string, string[]>>> = {
  GUT_RETEST_KIT: { ...firstDays, 4: [TaskDoGutHealthTest, TaskReturnStoolSample] },
  EFFICACY_GUT_RETEST_KIT: {
    ...firstDays,
    3: [TaskFastBeforeBloodTestResearch],
    4: [TaskDoBloodTestResearch, TaskDoGutHealthTest, TaskReturnStoolSample, TaskReturnBloodSample],
  },
  EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY: {
    ...firstDays,
    3: [TaskFastBeforeBloodTestResearch],
    4: [TaskDoBloodTestResearch, TaskReturnBloodSample],
  },
};

/** Tasks that the gut results depend on. Members can still do them after the days of the retest. */
export const stoolTasks: readonly (string | undefined)[] = [TaskDoGutHealthTest, TaskReturnStoolSample];

/** Returns the retest that a task belongs to. For the stool tasks, its days may already be over. */
export const findRetestOfTask = (key: string | undefined, tests: TestsOfDay): StartedTest | undefined =>
  stoolTasks.includes(key) ? tests.begunTestConfig : tests.activeTestConfig;

/** If false, the kit only takes blood for research, and members get no results from it. */
export const isGutRetest = ({ test_configuration_type: kit }: TestConfiguration): boolean =>
  RetestTasksMap[kit]?.[4]?.includes(TaskDoGutHealthTest) ?? true;

export const isRetestScanned = (events: readonly ParticipantEvent[], test: TestConfiguration): boolean =>
  events.some(
    ({ event_type, test_configuration_id }) =>
      event_type === ParticipantEventKey.RetestScanned && test_configuration_id === test.test_config_id,
  );

/**
 * Returns the tasks that a retest has on this day. If a scanned kit has no start date, today's list asks for
 * one.
 */
export function calculateRetestTasks(
  date: Date,
  events: readonly ParticipantEvent[],
  { activeTestConfig, dayInTest, nullStartDateConfig }: TestsOfDay,
): string[] {
  if (!activeTestConfig || dayInTest === null) {
    const isOffered = nullStartDateConfig && isToday(date) && isRetestScanned(events, nullStartDateConfig);
    return isOffered ? (RetestTasksMap[nullStartDateConfig.test_configuration_type]?.setup ?? []) : [];
  }
  const tasks = RetestTasksMap[activeTestConfig.test_configuration_type] ?? {};
  return (dayInTest < 0 ? tasks.setup : tasks[dayInTest]) ?? [];
}
