import { addDays, addHours, addMinutes, startOfDay, subDays } from 'date-fns';

import { getAskedOfDay, type Asked } from './asked-of-day';
import { findBlockAndDay, getLockedContentBlocks, getUnlockedContentBlocks } from './block-days';
import { getBloodTestsData } from './blood-tests-of-day';
import { wasAskedBefore } from './overdue-tasks';
import type { ParticipantEvent } from './participant-events';
import { findTestsOfDay, type TestConfiguration } from './retests';
import { getSetMealsData } from './set-meals-of-day';
import type { StudyBloodTest } from './study';
import { getTaskKeysOnDate, type MemberProgramme } from './tasks-of-day';
import { readTimelinePages } from './timeline-pages';
import { calculateTimelineSchedule } from './timeline-schedule';

/** Summer time begins on this day in Europe, and three weeks earlier in America. */
const testDay = new Date(2025, 2, 30);

/** Returns a time on a study day. The test day is day 1, and there is no day 0. */
const onDay = (day: number, hour = 0, minute = 0) =>
  addMinutes(addHours(startOfDay(addDays(testDay, day > 0 ? day - 1 : day)), hour), minute);

const done = (
  event_type: string,
  measuredAt = onDay(-20),
  retest: string | null = null,
): ParticipantEvent => ({
  id: `${event_type}-${measuredAt.getTime()}`,
  event_type,
  level: 0,
  measured_at: measuredAt.toISOString(),
  measured_at_tz: 'UTC',
  test_configuration_id: retest,
  created_at: measuredAt.toISOString(),
});

const setMeal = (meal_type: string, start: Date) => ({
  meal_type,
  start_at: start.toISOString(),
  dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }],
});

const kit = { isCookiesSetMeal: false, hasTassoDevice: true, hasCgmSensor: true } as const;
const scanned = done('BOX_SCANNED');

interface Facts extends Partial<Omit<MemberProgramme, 'findTests'>> {
  retests?: TestConfiguration[];
}

const programmeOf = ({ retests = [], ...facts }: Facts = {}): MemberProgramme => ({
  events: [scanned],
  studyStart: testDay,
  schedule: calculateTimelineSchedule(kit),
  findTests: (day = new Date()) =>
    findTestsOfDay(retests, [{ testing_cycle: 1, results: { microbiome: {} } }], day),
  ...facts,
});

type Day = Parameters<typeof getAskedOfDay>[0];

const askOn = (programme: MemberProgramme, date: Date, known: Partial<Day> = {}) =>
  getAskedOfDay({
    programme,
    date,
    setMeals: [],
    bloodTests: [],
    hasDevice: true,
    isPutOff: false,
    ...known,
  });

/** Returns the keys of the tasks on a day's list: either the overdue ones or all others. */
function readTasks(isOverdue: boolean, ...day: Parameters<typeof askOn>) {
  const { tasks } = askOn(...day);
  return tasks.flatMap((task) =>
    task.kind === 'task' && Boolean(task.isOverdue) === isOverdue ? task.key : [],
  );
}

const retest = (test_start_date: string | null, test_configuration_type = 'GUT_RETEST_KIT') => ({
  test_config_id: 'retest',
  testing_cycle: 2,
  test_start_date,
  test_configuration_type,
});

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] }));

describe('the schedule', () => {
  const content = readTimelinePages({ cms: '', helpCentre: '' }).flat();
  const known = new Set(content.map((item) => item.eventType.key));

  it('only contains keys that have a title, with different kits', () => {
    const kits = [
      { ...kit, cgmSensorType: 'LIBRE_2_PLUS' },
      { isCookiesSetMeal: true, hasTassoDevice: false, hasCgmSensor: false },
    ] as const;
    const keys = kits.flatMap((contents) => Object.keys(calculateTimelineSchedule(contents).byKey));
    expect(keys.filter((key) => !known.has(key))).toEqual([]);
  });

  it('has one place for each key', () => {
    const { byKey } = calculateTimelineSchedule({ ...kit, cgmSensorType: 'LIBRE_3' });
    expect(byKey).toMatchObject({
      SELECT_START_DATE: [['test_day', 'setup']],
      SETUP_GLUCOSE_MONITOR: [['test_day', -1]],
      REMOVE_GLUCOSE_MONITOR: [['102', 10]],
      LOG_GUT_TRANSIT_TIME: [['test_day', 'everyDay']],
      REFLECT_BIOLOGY_TASK: [['thrive', 'everyDay']],
    });
  });
});

describe('the block and the day in it', () => {
  const resultsDay = onDay(36);
  const inPlan = { resultsDay, planStart: onDay(38) };

  it.each([
    ['before the kit is scanned', { events: [] }, 20, 'pre_test', null],
    ['without a test day', { studyStart: null }, 20, 'test_day', null],
    ['before the test', {}, -1, 'test_day', -1],
    ['on the test day', {}, 1, 'test_day', 1],
    ['after it', {}, 2, '101', 1],
    ['on the last day of a block', {}, 14, '102', 10],
    ['while the results are awaited', {}, 40, '103', 26],
    ['the day before the results', inPlan, 35, '103', 21],
    ['on the day of the results, before the plan', inPlan, 36, '201', -2],
    ['in the plan', inPlan, 37 + 8, '202', 1],
    ['after all its blocks', inPlan, 37 + 200, 'thrive', 109],
    ['with results and no plan', { resultsDay }, 36, '201', null],
  ])('%s', (_case, facts, day, contentBlock, dayInBlock) => {
    expect(findBlockAndDay(programmeOf(facts), onDay(day))).toEqual({ contentBlock, dayInBlock });
  });

  it('later blocks open one by one', () => {
    const programme = programmeOf();
    expect(getUnlockedContentBlocks(programme, onDay(2))).toEqual(['pre_test', 'test_day', '101']);
    expect(getLockedContentBlocks(programme, onDay(2))).toEqual([
      { contentBlock: '102', daysUntilBlockStart: 3 },
      { contentBlock: '103', daysUntilBlockStart: 13 },
    ]);
    expect(getLockedContentBlocks(programme, onDay(-1))[0]).toEqual({
      contentBlock: '101',
      daysUntilBlockStart: 2,
    });
    expect(getLockedContentBlocks(programmeOf({ events: [] }), onDay(2))).toEqual([]);
  });
});

describe('the tasks of a day', () => {
  const read = (facts: Facts, day: number) => ({
    complete: getTaskKeysOnDate(programmeOf(facts), onDay(day)).complete,
    incomplete: readTasks(false, programmeOf(facts), onDay(day)),
  });

  it('are those of the set-up until the test begins', () => {
    jest.setSystemTime(onDay(-1, 9));
    const events = [done('SETUP_GLUCOSE_MONITOR', onDay(-1, 8)), done('SELECT_START_DATE'), scanned];
    expect(read({ events }, -1)).toEqual({
      complete: ['SETUP_GLUCOSE_MONITOR', 'SELECT_START_DATE'],
      incomplete: [
        'MEET_YOUR_KIV_COURSE_CPA',
        'COMPLETE_HEALTH_ASSESSMENT',
        'SETUP_FREEZE_MEALS',
        'CONFIRM_GLUCOSE_MONITOR',
        'HAVE_QUESTIONS_ABOUT_YOUR_SENSOR',
        'DEFROST_MEAL',
        'HYDRATE_BEFORE_TEST_DAY',
      ],
    });
    // The event was logged, but there is no date, so the member has to choose one again.
    expect(read({ events, studyStart: null }, -1).incomplete).toContain('SELECT_START_DATE');
  });

  it.each([
    ['DEFROST_MEAL', -1],
    ['HYDRATE_BEFORE_TEST_DAY', -1],
    ['PREPARE_FOR_BLOOD_TEST_TASSO', 1],
  ])('include %s again after the test was moved', (key, day) => {
    jest.setSystemTime(onDay(day, 9));
    const asks = (doneAt: Date) =>
      read({ events: [done(key, doneAt), scanned] }, day).incomplete.includes(key);
    expect([onDay(-15), onDay(day, 8)].map(asks)).toEqual([true, false]);
  });

  it('are those of the block’s day once the test has begun, and those that were done on it', () => {
    jest.setSystemTime(onDay(3, 9));
    const events = [
      done('GET_TO_KNOW_YOUR_GUT_CPA', onDay(4)),
      done('SETUP_STOOL_SAMPLE', onDay(3)),
      scanned,
    ];
    expect(read({ events }, 3).complete).toEqual(['SETUP_STOOL_SAMPLE']);
    expect(read({ events }, 4).incomplete).toEqual([
      'WHAT_IS_THE_GUT_MICROBIOME_CPA',
      'BRING_IT_ALL_TOGETHER_CPA',
    ]);
    // The list of a past day only has tasks that never become overdue.
    expect(read({ events }, 1).incomplete).toEqual(["WHAT'S_WITH_ALL_THE_MUFFINS_CPA"]);
  });

  it.each([
    ['LIBRE_2_PLUS', 15],
    ['LIBRE_3', 14],
  ] as const)('include removing a %s sensor on day %i', (cgmSensorType, day) => {
    jest.setSystemTime(onDay(10));
    const schedule = calculateTimelineSchedule({ ...kit, cgmSensorType });
    const days = [13, 14, 15, 16].filter((one) =>
      read({ schedule }, one).incomplete.includes('REMOVE_GLUCOSE_MONITOR'),
    );
    expect(days).toEqual([day]);

    jest.setSystemTime(onDay(day, 9));
    const asksFor = (events: Facts['events']) => read({ schedule, events }, day).incomplete;
    expect(asksFor([scanned])).not.toContain('REMOVE_GLUCOSE_MONITOR');
    expect(asksFor([done('SETUP_GLUCOSE_MONITOR'), scanned])).toContain('REMOVE_GLUCOSE_MONITOR');
  });

  it('include a reflection on today and on yesterday during the plan, each once', () => {
    jest.setSystemTime(onDay(50, 20));
    const plan = { resultsDay: onDay(36), planStart: onDay(36) };
    const events = [done('REFLECT_BIOLOGY_TASK', onDay(49, 23, 59)), scanned];
    const asks = (facts: Facts) =>
      [48, 49, 50, 51].filter((day) =>
        read({ ...plan, ...facts }, day).incomplete.includes('REFLECT_BIOLOGY_TASK'),
      );
    expect(asks({})).toEqual([49, 50]);
    expect(asks({ events })).toEqual([50]);
  });

  it('include those of a retest', () => {
    jest.setSystemTime(onDay(120));
    const events = [done('SETUP_STOOL_SAMPLE', onDay(1)), scanned];
    const kitScanned = [done('RETEST_SCANNED', onDay(110), 'retest'), ...events];
    const tasks = (facts: Facts, day: number) => {
      const schedule = undefined;
      return read({ schedule, events, ...facts }, day).incomplete;
    };
    const setUp = ['RETEST_MICROBIOME_SELECT_START_DATE'];
    expect(tasks({ retests: [retest(null)] }, 120)).toEqual([]);
    expect(tasks({ retests: [retest(null)], events: kitScanned }, 120)).toEqual(setUp);
    expect(tasks({ retests: [retest(null)], events: kitScanned }, 121)).toEqual([]);
    expect(tasks({ retests: [retest(null, 'NEW_KIT')], events: kitScanned }, 120)).toEqual([]);

    const started = [retest('2025-07-28')]; // day 121
    expect(tasks({ retests: started }, 120)).toEqual(setUp);
    expect(tasks({ retests: started }, 122)).toEqual([]);
    // The sample of the first test doesn't count for this one.
    expect(tasks({ retests: started }, 124)).toEqual(['SETUP_STOOL_SAMPLE', 'RETURN_STOOL_SAMPLE']);
  });

  it('include the fast again if the retest was moved after it', () => {
    const asked = (start: string) => {
      const fasted = done('FAST_BEFORE_BLOOD_TEST_RESEARCH', new Date(2025, 6, 30, 20), 'retest');
      const facts = { schedule: undefined, retests: [retest(start, 'EFFICACY_GUT_RETEST_KIT')] };
      const day = addDays(new Date(`${start}T00:00`), 2);
      jest.setSystemTime(addHours(day, 21));
      return readTasks(false, programmeOf({ ...facts, events: [fasted, scanned] }), day);
    };
    expect(asked('2025-07-28')).toEqual([]);
    expect(asked('2025-07-31')).toEqual(['FAST_BEFORE_BLOOD_TEST_RESEARCH']);
  });
});

describe('overdue tasks', () => {
  const readAt = (now: Date, facts: Facts = {}, date = startOfDay(now)) => {
    jest.setSystemTime(now);
    return readTasks(true, programmeOf(facts), date);
  };

  it('become overdue at their time, and stay overdue on later days', () => {
    expect(readAt(onDay(-1, 20))).toEqual(['HYDRATE_BEFORE_TEST_DAY']);
    expect(readAt(onDay(-1, 20, 1))).toEqual(['SETUP_GLUCOSE_MONITOR', 'HYDRATE_BEFORE_TEST_DAY']);
    const events = [done('SETUP_GLUCOSE_MONITOR', onDay(-1, 9)), scanned];
    expect(readAt(onDay(-1, 10, 1), { events })).toEqual(['CONFIRM_GLUCOSE_MONITOR']);
    expect(readAt(onDay(1, 8), { events })).toEqual([
      'COMPLETE_HEALTH_ASSESSMENT',
      'CONFIRM_GLUCOSE_MONITOR',
      'HYDRATE_BEFORE_TEST_DAY',
    ]);
  });

  it('are also listed in the next block, except those that only prepared for the test', () => {
    const events = [done('COMPLETE_HEALTH_ASSESSMENT'), done('SETUP_STOOL_SAMPLE', onDay(1)), scanned];
    expect(readAt(onDay(3), { events })).toEqual([
      'SETUP_GLUCOSE_MONITOR',
      'RETURN_BLOOD_SAMPLES',
      'RETURN_STOOL_SAMPLE',
      'DESCRIBE_YOUR_DIET_FFQ',
      'COMPLETE_ADVANCED_HEALTH_ASSESSMENT',
    ]);
    const untilTheSensorComesOff = [
      'DESCRIBE_YOUR_DIET_FFQ',
      'COMPLETE_ADVANCED_HEALTH_ASSESSMENT',
      'SETUP_STOOL_SAMPLE',
      'RETURN_BLOOD_SAMPLES',
      'RETURN_STOOL_SAMPLE',
    ];
    expect(readAt(onDay(5))).toEqual(untilTheSensorComesOff);
    expect(readAt(onDay(14))).toEqual(untilTheSensorComesOff);
    expect(readAt(onDay(15))).toEqual([]);
  });

  it('include removing a sensor that is still on, even after the results have arrived', () => {
    const events = [done('SETUP_GLUCOSE_MONITOR', onDay(-1)), scanned];
    const withResults = { events, resultsDay: onDay(16), planStart: onDay(16) };
    expect(readAt(onDay(15, 9), { events })).toEqual(['REMOVE_GLUCOSE_MONITOR']);
    expect(readAt(onDay(17, 9), withResults)).toEqual(['REMOVE_GLUCOSE_MONITOR']);
    expect(readAt(onDay(28, 9), withResults)).toEqual([]);
    expect(readAt(onDay(15, 9), { events: [done('REMOVE_GLUCOSE_MONITOR', onDay(14)), ...events] })).toEqual(
      [],
    );
  });

  it('include the checks of a sensor only once it is applied', () => {
    const asked = (events: Facts['events']) =>
      readAt(onDay(2, 9), { events }).filter((key) => /GLUCOSE|CGM/.test(key));
    expect(asked([scanned])).toEqual(['SETUP_GLUCOSE_MONITOR']);
    const isOn = done('SETUP_GLUCOSE_MONITOR', onDay(1, 9));
    const checks = ['CONFIRM_GLUCOSE_MONITOR', 'CGM_SCAN_INITIAL'];
    expect(asked([isOn, scanned])).toEqual(checks);
    // Checks from before the sensor was applied don't count: they were for an earlier sensor.
    const checked = (day: number) => checks.map((key) => done(key, onDay(day, 12)));
    expect(asked([isOn, ...checked(-1), scanned])).toEqual(checks);
    expect(asked([isOn, ...checked(1), scanned])).toEqual([]);
  });

  it('are only on today’s list and on that of a block’s tenth day', () => {
    expect(readAt(onDay(6), {}, onDay(5))).toEqual([]);
    expect(readAt(onDay(20), {}, onDay(14))).toHaveLength(5);
    expect(readAt(onDay(13), {}, onDay(14))).toEqual([]);
  });

  it('are those that an earlier day asked for', () => {
    const programme = programmeOf({ retests: [retest('2025-07-28')] });
    const retestDay = (day: number) => new Date(2025, 6, 27 + day);
    const isLate = (key: string, dates: Date[]) => dates.map((date) => wasAskedBefore(programme, key, date));
    expect(isLate('SETUP_GLUCOSE_MONITOR', [onDay(-1), onDay(1)])).toEqual([false, true]);
    expect(isLate('SETUP_STOOL_SAMPLE', [onDay(1), onDay(2), onDay(14)])).toEqual([false, true, true]);
    expect(isLate('SETUP_STOOL_SAMPLE', [retestDay(4), retestDay(5)])).toEqual([false, true]);
  });

  it('include those of a retest’s earlier days', () => {
    const now = new Date(2025, 6, 29, 9);
    expect(readAt(now, { schedule: undefined, retests: [retest('2025-07-28')] })).toEqual([
      'RETEST_LOG_YOUR_MEALS',
      'RETEST_CURRENT_DIET_SURVEY',
      'RETEST_HEALTH_ASSESSMENT_SURVEY',
    ]);
  });

  it('don’t include logging meals in a retest if the member has logged one', () => {
    const date = new Date(2025, 6, 29);
    jest.setSystemTime(addHours(date, 9));
    const programme = programmeOf({ schedule: undefined, retests: [retest('2025-07-28')] });
    const asksForMeals = (meals: ReturnType<typeof setMeal>[]) =>
      readTasks(true, programme, date, { done: { meals, testMeals: [], cards: [] } }).includes(
        'RETEST_LOG_YOUR_MEALS',
      );
    expect([asksForMeals([]), asksForMeals([setMeal('Breakfast', date)])]).toEqual([true, false]);
  });

  it.each([
    ['nothing', 'EFFICACY_GUT_RETEST_KIT', [], ['RETEST_MICROBIOME_SELECT_START_DATE']],
    [
      'its blood',
      'EFFICACY_GUT_RETEST_KIT',
      ['DO_BLOOD_TEST_RESEARCH'],
      ['SETUP_STOOL_SAMPLE', 'RETURN_STOOL_SAMPLE'],
    ],
    ['its stool', 'GUT_RETEST_KIT', ['SETUP_STOOL_SAMPLE'], ['RETURN_STOOL_SAMPLE']],
    ['posted stool', 'GUT_RETEST_KIT', ['RETURN_STOOL_SAMPLE'], []],
    ['research blood', 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY', ['DO_BLOOD_TEST_RESEARCH'], []],
  ])('include what is still missing after a retest that ended with %s', (_case, kitType, taken, asked) => {
    const events = taken.map((key) => done(key, new Date(2025, 7, 6), 'retest'));
    const facts = { schedule: undefined, retests: [retest('2025-07-28', kitType)], events };
    const now = new Date(2025, 7, 7, 9);
    expect(readAt(now, facts)).toEqual(asked);
    expect(readAt(now, facts, startOfDay(subDays(now, 1)))).toEqual([]);
  });

  it('include choosing another date for a missed retest, but only for four weeks', () => {
    const facts = { schedule: undefined, retests: [retest('2025-07-28')] };
    const asked = [new Date(2025, 7, 25, 9), new Date(2025, 7, 26, 9)].map((now) => readAt(now, facts));
    expect(asked).toEqual([['RETEST_MICROBIOME_SELECT_START_DATE'], []]);
  });

  it('don’t include timing the gut transit once it is logged, or if the test was missed', () => {
    const schedule = calculateTimelineSchedule({ ...kit, isCookiesSetMeal: true });
    jest.setSystemTime(onDay(2, 9));
    const asks = (known: Partial<Day>, ...events: ParticipantEvent[]) => {
      const programme = programmeOf({ schedule, events: [...events, scanned] });
      return readTasks(true, programme, onDay(2), known).includes('TIME_YOUR_GUT_TRANSIT');
    };
    expect([asks({}), asks({}, done('LOG_GUT_TRANSIT_TIME', onDay(2, 8)))]).toEqual([true, false]);
    const asksAfter = (testMeals: ReturnType<typeof setMeal>[]) =>
      asks({ done: { meals: [], testMeals, cards: [] } });
    expect([asksAfter([]), asksAfter([setMeal('Breakfast', onDay(1, 9))])]).toEqual([false, true]);
  });

  it('don’t include fasting for a blood test that is done', () => {
    const facts = { schedule: undefined, retests: [retest('2025-07-28', 'EFFICACY_GUT_RETEST_KIT')] };
    const bloodTest = done('DO_BLOOD_TEST_RESEARCH', new Date(2025, 6, 31, 8), 'retest');
    const now = new Date(2025, 6, 31, 9);
    expect(readAt(now, facts)).toContain('FAST_BEFORE_BLOOD_TEST_RESEARCH');
    expect(readAt(now, { ...facts, events: [bloodTest] })).not.toContain('FAST_BEFORE_BLOOD_TEST_RESEARCH');
  });
});

describe('set meals and blood tests', () => {
  const date = '2025-03-30';
  const breakfast = {
    date,
    set_meal_type: 'b',
    set_meal_context_type: 'BREAKFAST_0',
    fasting_period: 240,
  } as const;
  const lunch = {
    date,
    set_meal_type: 'l',
    set_meal_context_type: 'LUNCH_240_POST_BREAKFAST',
    fasting_period: 0,
  } as const;
  const bloodTest = (time_after_breakfast: StudyBloodTest['time_after_breakfast']): StudyBloodTest => ({
    date,
    time_after_breakfast,
    blood_test_type: 'DBS',
  });
  const eaten = [setMeal('Breakfast', onDay(1, 8))];
  const readAt = (now: Date, meals = eaten, dayInBlock: number | null = 1) => {
    jest.setSystemTime(now);
    return getSetMealsData([breakfast, lunch], meals, { dayInBlock, date: testDay });
  };

  it('are due one after the other', () => {
    expect(readAt(onDay(1, 15), [])).toMatchObject({
      incompleteSetMeals: [breakfast, lunch],
      overdueSetMeals: [],
    });
    expect(readAt(onDay(1, 11, 59))).toMatchObject({
      fastingSetMealDetails: [{ setMealConfig: breakfast, meal: eaten[0] }],
      incompleteSetMeals: [lunch],
    });
    expect(readAt(onDay(1, 12, 1))).toMatchObject({ fastingSetMealDetails: [], overdueSetMeals: [lunch] });
    expect(readAt(onDay(2), [])).toMatchObject({ overdueSetMeals: [breakfast, lunch] });
    expect(readAt(onDay(2), [], null)).toMatchObject({ overdueSetMeals: [] });
  });

  it('are done once a card is recorded on the same day', () => {
    const card = {
      id: 'card',
      measured_at: onDay(1, 9).toISOString(),
      measured_at_tz: 'UTC',
      blood_spot_card_type: 60,
    } as const;
    jest.setSystemTime(onDay(1, 10, 1));
    const tests = [bloodTest(0), bloodTest(60), bloodTest(120), bloodTest(300)];
    expect(
      getBloodTestsData(tests, [card, { ...card, measured_at: onDay(2).toISOString() }], eaten, testDay),
    ).toEqual({
      completedBloodTests: [{ ...card, blood_test_type: 'DBS' }],
      incompleteBloodTests: [bloodTest(0), bloodTest(300)],
      overdueBloodTests: [bloodTest(120)],
    });
  });

  it('are listed with the tasks of the day, as long as the test can take place on it', () => {
    const card = { id: 'card', measured_at_tz: 'UTC', blood_spot_card_type: 360 } as const;
    const taken = { ...card, measured_at: onDay(1, 14).toISOString(), blood_test_type: 'TASSO' } as const;
    const nameOf = (one: Asked) => ('key' in one ? one.key : one.kind);
    const read = (day: number, facts: Partial<Day> = {}, now = onDay(day, 9)) => {
      jest.setSystemTime(now);
      const { tasks, tests } = askOn(programmeOf(), onDay(day), {
        setMeals: day === 1 ? [breakfast, lunch] : [],
        bloodTests: [{ ...bloodTest(360), blood_test_type: 'TASSO' }],
        done: { meals: [], testMeals: [], cards: [] },
        ...facts,
      });
      const aboutBlood = tasks.map(nameOf).filter((name) => /BLOOD_(TEST|SAMPLES)/.test(name));
      return [...aboutBlood, ...tests.map(nameOf)];
    };
    const ready = 'PREPARE_FOR_BLOOD_TEST_TASSO';
    const post = 'RETURN_BLOOD_SAMPLES';
    const meals = ['set meal', 'set meal', 'fast after set meal'];
    expect(read(1)).toEqual([post, ready, 'blood test', ...meals]);
    const afterBlood = { done: { meals: [], testMeals: [], cards: [taken] } };
    expect(read(1, afterBlood)).toEqual([post, ...meals]);
    const night = onDay(2, 1);
    expect(read(1, {}, night)).toContain(ready);
    expect(read(1, afterBlood, night)).not.toContain(ready);
    expect(read(1, { isPutOff: true })).toEqual(['set meal']);

    expect(read(2)).toEqual([]);
    expect(read(2, afterBlood)).toEqual([post]);
    // A blood spot card may be in the post already.
    expect(read(2, { hasDevice: false })).toEqual([post]);
  });
});
