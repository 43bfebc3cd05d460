import type { MealType } from '~/domain/meal/meal-type';
import type { StudyBloodTest } from '~/domain/test-programme/study';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';

import { calculateBloodSugarReminderInputs } from './blood-sugar-reminders';
import { calculateBloodTestReminderInputs } from './blood-test-reminders';
import { calculateDailyReminderInputs } from './daily-reminders';
import type { ReminderRequest } from './reschedule-reminders';
import { calculateScanReminderInputs } from './scan-reminders';
import { calculateCheckLibre3SensorReminderInputs } from './sensor-reminders';
import { calculateSetMealReminderInputs } from './set-meal-reminders';
import { calculateTaskAbsoluteReminderInputs } from './task-absolute-reminders';
import { calculateTaskRelativeReminderInputs } from './task-relative-reminders';

/** Returns a time in March 2025. The test day is Tuesday, 4 March. */
const at = (day: number, hours = 0, minutes = 0) => new Date(2025, 2, day, hours, minutes);
const studyStart = at(4);
const now = (day: number, hours: number, minutes = 0) => jest.setSystemTime(at(day, hours, minutes));

/** Returns each reminder as "day hours:minutes link". */
const told = (requests: readonly ReminderRequest[]) =>
  requests.map(({ trigger: { date }, content }) => {
    const time = `${date.getDate()} ${date.getHours()}:${String(date.getMinutes()).padStart(2, '0')}`;
    return `${time} ${content.data?.link.replace(/^.*mobile-app\//, '') ?? '-'}`;
  });

const setMeal = (meal_type: MealType, start: Date, created = start) => ({
  meal_type,
  start_at: start.toISOString(),
  created_at: created.toISOString(),
  dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }],
});
const event = (event_type: string, time: Date) =>
  ({ event_type, measured_at: time.toISOString(), created_at: time.toISOString() }) as ParticipantEvent;

beforeEach(() => jest.useFakeTimers({ now: at(4, 8, 5) }));
afterEach(() => jest.useRealTimers());

it('reminds members of a blood test once its meal is logged, and to send the sample', () => {
  const test = (date: string, time: number, type = 'TASSO') =>
    ({ date, time_after_breakfast: time, blood_test_type: type }) as StudyBloodTest;
  const tests = [test('2025-03-04', 60), test('unreadable', 60), test('2025-03-07', 0, 'NIGHTINGALE')];
  const breakfast = setMeal('Breakfast', at(4, 8));
  const fasted = '7 9:15 open-screen?screen_name=JournalScreen';
  const sendOff = '4 16:00 open-timeline-task?event_key=RETURN_BLOOD_SAMPLES';
  const done = { measured_at: at(4, 9).toISOString(), blood_spot_card_type: 60 } as const;

  const requests = calculateBloodTestReminderInputs([breakfast], tests, [], true);
  expect(told(requests)).toEqual([
    '4 8:40 open-screen?screen_name=JournalScreen',
    '4 9:15 open-do-blood-test',
    sendOff,
    fasted,
  ]);
  expect(requests[0]?.content.body).toMatch(/9:00/);
  expect(told(calculateBloodTestReminderInputs([], tests, [], true))).toEqual([fasted]);
  expect(calculateBloodTestReminderInputs([setMeal('Breakfast', at(7, 8))], tests, [], true)).toEqual([]);
  expect(told(calculateBloodTestReminderInputs([breakfast], tests, [done], true))).toEqual([sendOff, fasted]);
  expect(told(calculateBloodTestReminderInputs([breakfast], tests, [done], false))).toEqual([fasted]);
  const lateBreakfast = setMeal('Breakfast', at(4, 15, 30));
  expect(told(calculateBloodTestReminderInputs([lateBreakfast], tests, [], true))).not.toContain(sendOff);
});

it('reminds members to log their diet, and of the blood sugar experiments', () => {
  const remind = (...member: Parameters<typeof calculateDailyReminderInputs>) =>
    told(calculateDailyReminderInputs(...member)).map((one) =>
      one.replace(' open-screen?screen_name=JournalScreen', ''),
    );
  expect(remind(studyStart, 'LL', true)).toEqual(['5 10:45', '6 10:45', '7 10:45', '4 20:00', '7 20:00']);
  now(6, 11);
  expect(remind(studyStart, 'NS', false)).toEqual(['7 10:45']);
  // Experiments need a sensor.
  expect(remind(studyStart, 'LL', false)).toEqual(['7 10:45']);
  expect(remind(null, 'LL', true)).toEqual([]);
});

it('reminds members of the set meals: of lunch once breakfast is logged', () => {
  const config = (date: string, set_meal_type: string, context: string) =>
    ({ date, set_meal_type, set_meal_context_type: context, fasting_period: 0 }) as SetMealConfig;
  const meals = [
    config('2025-03-04', 'b', 'BREAKFAST_0'),
    config('2025-03-04', 'l', 'LUNCH_240_POST_BREAKFAST'),
    config('2025-03-04', 'x', 'BREAKFAST_0'),
  ];
  const remind = (eaten: ReturnType<typeof setMeal>[], sensorAppliedAt?: Date | null) => {
    const events = [event('BOX_SCANNED', at(1))];
    if (sensorAppliedAt) events.unshift(event('SETUP_GLUCOSE_MONITOR', sensorAppliedAt));
    const member = { programme: { events, studyStart }, hasSensor: sensorAppliedAt !== undefined };
    return calculateSetMealReminderInputs(studyStart, meals, eaten, true, member);
  };
  const first = ['4 10:45 open-timeline-set-meal?set_meal_type=b'];
  now(-3, 9);
  expect(remind([])).toEqual([]);
  now(-1, 9);
  expect(told(remind([]))).toEqual(first);
  expect(told(calculateSetMealReminderInputs(studyStart, meals, [], true))).toEqual(first);
  // After a breakfast that was too late, the test may be moved to the next day.
  now(3, 19);
  expect(told(remind([setMeal('Breakfast', at(3, 18))]))).toEqual(first);
  now(4, 8);
  expect(told(remind([]))).toEqual(first);
  expect(remind([])[0]?.content.body).toContain('first meal today');
  expect(told(remind([], at(4, 7)))[0]).toBe('4 13:15 open-timeline-set-meal?set_meal_type=b');
  // The sensor would be ready too late for the first food of the day.
  expect(remind([], at(4, 9))).toEqual([]);
  expect(remind([], null)).toEqual([]);
  now(4, 9);
  const afterBreakfast = remind([setMeal('Breakfast', at(4, 8, 30))]);
  expect(told(afterBreakfast).slice(0, 2)).toEqual([
    '4 12:15 open-timeline-set-meal?set_meal_type=l',
    '4 12:45 open-timeline-set-meal?set_meal_type=l',
  ]);
  expect(afterBreakfast[0]?.content).toMatchObject({
    title: 'Your test lunch is coming up',
    body: expect.stringMatching(/^Eat your cookies at 12:30/),
  });
});

it('reminds members of tasks on their days, and to choose a start date', () => {
  now(4, 13);
  const sensor = 'open-timeline-task?event_key=SETUP_GLUCOSE_MONITOR';
  const days = [
    [at(4), ['SETUP_GLUCOSE_MONITOR', 'OTHER']],
    [at(5), ['SETUP_GLUCOSE_MONITOR', 'CGM_SCAN_INITIAL']],
  ] as const;
  expect(told(calculateTaskAbsoluteReminderInputs(days))).toEqual([
    `4 20:00 ${sensor}`,
    `5 12:00 ${sensor}`,
    `5 20:00 ${sensor}`,
    `5 7:00 ${sensor}`,
  ]);
  const testAt = (sensorReadyAt: Date) =>
    told(calculateTaskAbsoluteReminderInputs([[at(5), ['CGM_SCAN_INITIAL']]], sensorReadyAt));
  expect(testAt(at(4, 20))).toEqual(['5 9:00 open-timeline-task?event_key=CGM_SCAN_INITIAL']);
  expect(testAt(at(5, 13))).toEqual(['5 13:00 open-timeline-task?event_key=CGM_SCAN_INITIAL']);

  const scanned = event('BOX_SCANNED', at(1, 10));
  const chooseDate = 'open-timeline-task?event_key=SELECT_START_DATE';
  expect(told(calculateTaskRelativeReminderInputs([scanned]))).toEqual([`7 10:00 ${chooseDate}`]);
  expect(calculateTaskRelativeReminderInputs([event('SELECT_START_DATE', at(2)), scanned])).toEqual([]);
});

it('reminders about the sensor depend on its kind', () => {
  now(4, 13);
  const lunch = setMeal('Lunch', at(4, 12), at(4, 12, 20));
  expect(told(calculateScanReminderInputs('LL', [lunch], false))).toEqual(['4 15:00 -']);
  expect(calculateScanReminderInputs('LL', [lunch], true)).toEqual([]);

  const applied = event('SETUP_GLUCOSE_MONITOR', at(4, 12, 30));
  expect(told(calculateCheckLibre3SensorReminderInputs(true, applied))).toEqual([
    '4 13:30 open-check-blood-sugar-sensor',
  ]);
  expect(calculateCheckLibre3SensorReminderInputs(false, applied)).toEqual([]);

  const curve = (contentBlock: 'test_day' | '101', dayInBlock: number, todaysMeals: object[]) =>
    told(
      calculateBloodSugarReminderInputs({
        hasLibre3: true,
        studyStart,
        today: { contentBlock, dayInBlock },
        breakfastTime: '07:30:00',
        todaysMeals,
      }),
    );
  expect(curve('test_day', 1, [lunch])).toEqual(['4 15:20 -']);
  now(5, 9);
  expect(curve('101', 1, [setMeal('Snack', at(5, 8))])).toEqual(['6 7:45 open-intercom-article?id=1000001']);
  expect(curve('101', 1, [])).toEqual([]);
  now(6, 9);
  const meals = [setMeal('Lunch', at(6, 8, 40)), setMeal('Breakfast', at(6, 7), at(6, 8, 10))];
  expect(curve('101', 2, meals)).toEqual(['6 10:10 -']);
});
