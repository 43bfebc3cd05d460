import { addDays, set } from 'date-fns';
import { startBackend } from 'test/backend';

import { getAskedOfDay } from '~/domain/test-programme/asked-of-day';
import { findBlockAndDay } from '~/domain/test-programme/block-days';
import { getNeededSpecimens, specimenEvents } from '~/domain/test-programme/specimens';
import { calculateTimelineSchedule } from '~/domain/test-programme/timeline-schedule';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { companionTabEndpoints } from '~/services/companion-tab/endpoints';
import { journalApi } from '~/services/journal/endpoints';
import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { reloadProfile } from '~/shared/member/member-thunks';
import { selectMemberProgramme } from '~/shared/test-programme/member-programme';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { getSetMealsOfDate } from '~/shared/test-programme/timeline/use-meals-and-blood-tests';
import {
  selectPlanStartDate,
  selectPrimaryStudy,
  selectShouldShowFoodScores,
} from '~/store/slices/auth-selectors';
import { setTimelineSchedule } from '~/store/slices/content';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { describeProgress } from './day-header/day-header-texts';

/** The clocks change four days later in America, and 18 days later in Europe. */
const testDay = new Date(2027, 2, 10);

/** Returns a time on a study day. The test day is day 1, and the day before it is day -1. */
const onDay = (day: number, hours: number) =>
  set(addDays(testDay, day > 0 ? day - 1 : day), { hours, minutes: 30 });

const MEALS = ['Breakfast', 'Lunch'] as const;

/** Tasks and test meals of the programme, by study day. */
const TASKS_BY_DAY: Readonly<Record<number, readonly string[]>> = {
  [-1]: ['SETUP_GLUCOSE_MONITOR', 'CONFIRM_GLUCOSE_MONITOR', 'DEFROST_MEAL', 'HYDRATE_BEFORE_TEST_DAY'],
  1: [
    'CGM_SCAN_INITIAL',
    'PREPARE_FOR_BLOOD_TEST_TASSO',
    'SETUP_STOOL_SAMPLE',
    'RETURN_BLOOD_SAMPLES',
    'RETURN_STOOL_SAMPLE',
    ...MEALS,
  ],
  2: ['DESCRIBE_YOUR_DIET_FFQ', 'COMPLETE_ADVANCED_HEALTH_ASSESSMENT'],
  14: ['REMOVE_GLUCOSE_MONITOR'],
};

const kit = {
  isCookiesSetMeal: false,
  hasTassoDevice: true,
  hasCgmSensor: true,
  cgmSensorType: 'LIBRE_3',
} as const;

async function startMember() {
  const { store } = await startBackend({
    username: 'sam',
    firstName: 'Sam',
    about: '',
    role: 'PREMIUM',
    studyDay: -1,
    events: ['BOX_SCANNED', 'SELECT_START_DATE', 'COMPLETE_HEALTH_ASSESSMENT', 'SETUP_FREEZE_MEALS'],
    study: { type: 'PRODUCT1_P3', cohort: 'LL', setMealType: 'ONE_DAY_MUFFINS', sensor: 'LIBRE_3' },
  });
  const { dispatch, getState } = store;
  dispatch(setTimelineSchedule(calculateTimelineSchedule(kit)));
  await dispatch(reloadProfile()).unwrap();

  const eat = async (meal: (typeof MEALS)[number]) => {
    dispatch(setSetMealType(meal));
    dispatch(setSelectedSetMealBarcode('MEAL-66'));
    dispatch(setSetMealQuantityEaten(1));
    dispatch(setTaskMeasurementTime(onDay(1, 8).toISOString()));
    await dispatch(createSetMeal()).unwrap();
  };
  const act = async (deed: string) => {
    const meal = MEALS.find((one) => one === deed);
    if (meal) await eat(meal);
    else await dispatch(submitParticipantEvent({ event_type: deed })).unwrap();
  };

  /** Reloads the member's data, and returns what the app shows. */
  async function look() {
    await dispatch(reloadProfile()).unwrap();
    await dispatch(getParticipantEvents()).unwrap();
    await reloadTestingHistory(dispatch);
    const anew = { forceRefetch: true };
    const { getMealsForDate } = journalApi.endpoints;
    const { getTab } = companionTabEndpoints.endpoints;
    const today = new Date();
    const meals = await dispatchQuery(dispatch, getMealsForDate.initiate(today, anew));
    const tab = await dispatchQuery(dispatch, getTab.initiate({ v: 'V10', 'X-Feature-Flags': '{}' }, anew));

    const state = getState();
    const study = selectPrimaryStudy(state);
    const programme = selectMemberProgramme(state);
    const place = findBlockAndDay(programme, today);
    const startOfDay = set(today, { hours: 0, minutes: 0, seconds: 0, milliseconds: 0 });
    const { tasks, tests } = getAskedOfDay({
      programme,
      date: startOfDay,
      setMeals: getSetMealsOfDate(study, startOfDay),
      bloodTests: [],
      hasDevice: false,
      isPutOff: false,
      done: { meals, testMeals: meals, cards: [] },
    });
    const asked = [...tasks, ...tests].flatMap((one) => {
      if (one.kind === 'set meal') return `eat ${one.setMeal.set_meal_type}`;
      if (one.kind !== 'task') return [];
      if (one.isOverdue) return `late: ${one.key}`;
      return Object.values(TASKS_BY_DAY).flat().includes(one.key) ? one.key : [];
    });
    const done = new Set(programme.events.map(({ event_type }) => event_type));
    const missing = getNeededSpecimens(study?.cohort).filter((one) => !done.has(specimenEvents[one]));
    return {
      asked,
      said: describeProgress(place, {
        cohort: study?.cohort,
        isSensorOn: done.has('SETUP_GLUCOSE_MONITOR') && !done.has('REMOVE_GLUCOSE_MONITOR'),
        hasSamples: !(missing.includes('blood') && missing.includes('gut')),
        hasPlan: selectPlanStartDate(state) !== undefined,
        hasResults: selectShouldShowFoodScores(state),
      }),
      home: tab.components[0]?.name,
      missing,
    };
  }
  return { act, look };
}

beforeEach(() => jest.useFakeTimers({ now: onDay(-1, 10), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

type Day = Partial<Awaited<ReturnType<Awaited<ReturnType<typeof startMember>>['look']>>>;

const RETURNS = ['RETURN_BLOOD_SAMPLES', 'RETURN_STOOL_SAMPLE'];
const SAMPLES = ['CGM_SCAN_INITIAL', 'SETUP_STOOL_SAMPLE', ...RETURNS];
const late = (...keys: string[]) => keys.map((key) => `late: ${key}`);
const watching = 'Log your meals and track your blood sugar';
const analysing = 'We’re analyzing your results';
const waiting = 'We’re waiting for your samples';
const scored = 'Log your meals to get your day score';

/**
 * `mornings` lists what the app shows at the start of a study day. With `daysLate`, the member does
 * everything that many days late. `skips` is a study day whose tasks they never do.
 */
const members: Record<
  string,
  { daysLate: number; skips?: number; postsNothing?: boolean; mornings: Record<number, Day> }
> = {
  'on time': {
    daysLate: 0,
    mornings: {
      1: {
        asked: [...SAMPLES, 'PREPARE_FOR_BLOOD_TEST_TASSO', 'eat b', 'eat l'],
        said: 'Let’s do your tests',
      },
      2: {
        asked: ['DESCRIBE_YOUR_DIET_FFQ', 'COMPLETE_ADVANCED_HEALTH_ASSESSMENT'],
        said: watching,
        missing: [],
      },
      5: { asked: [], said: watching },
      15: { asked: [], said: analysing, home: 'TASK' },
      16: { said: scored, home: 'METABOLIC_RESULTS_READY' },
      30: { said: scored, home: 'RESULTS_READY' },
    },
  },
  'a day late with everything': {
    daysLate: 1,
    mornings: {
      2: { asked: ['DESCRIBE_YOUR_DIET_FFQ', 'COMPLETE_ADVANCED_HEALTH_ASSESSMENT', ...late(...SAMPLES)] },
      3: { asked: late('DESCRIBE_YOUR_DIET_FFQ', 'COMPLETE_ADVANCED_HEALTH_ASSESSMENT'), missing: [] },
      15: { home: 'TASK' },
      16: { said: scored, home: 'METABOLIC_RESULTS_READY' },
      30: { home: 'RESULTS_READY' },
    },
  },
  'without a test day': {
    daysLate: 0,
    skips: 1,
    mornings: {
      2: { said: watching, missing: ['blood', 'gut'] },
      5: { asked: late('SETUP_STOOL_SAMPLE', ...RETURNS) },
      16: { said: waiting, home: 'TASK', missing: ['blood', 'gut'] },
      60: { said: waiting, home: 'TASK', missing: ['blood', 'gut'] },
    },
  },
  'on time, but for the post': {
    daysLate: 0,
    postsNothing: true,
    mornings: {
      2: { missing: ['blood', 'gut'] },
      14: { asked: ['REMOVE_GLUCOSE_MONITOR', ...late(...RETURNS)] },
      15: { asked: [], said: waiting },
      60: { said: waiting, home: 'TASK', missing: ['blood', 'gut'] },
    },
  },
};

test.each(Object.keys(members))('shows the right tasks and texts to a member who is %s', async (name) => {
  const { daysLate, skips, postsNothing, mornings } = members[name]!;
  const { act, look } = await startMember();
  const days = new Set([
    ...Object.keys(TASKS_BY_DAY).map((day) => Number(day)),
    ...Object.keys(mornings).map(Number),
  ]);
  const lastDay = Math.max(...days);
  for (let day = -1; day <= lastDay; day += 1) {
    if (day === 0) continue;
    if (mornings[day]) {
      jest.setSystemTime(onDay(day, 0));
      expect({ day, ...(await look()) }).toMatchObject({ day, ...mornings[day] });
    }
    jest.setSystemTime(onDay(day, 17));
    const planned = day === 1 && daysLate === 1 ? -1 : day - daysLate;
    const deeds = planned === skips ? [] : (TASKS_BY_DAY[planned] ?? []);
    for (const deed of deeds) if (!postsNothing || !RETURNS.includes(deed)) await act(deed);
  }
});
