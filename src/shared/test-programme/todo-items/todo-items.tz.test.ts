import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import {
  mapTimelineContentToTodoData,
  type TimelineContentItem,
} from '~/domain/test-programme/timeline-content';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';
import { PrettyDisplayTime } from '~/utils/display-time';

import { mapBloodTestsIntoTodoItems } from './blood-test-items';
import {
  mapCompletedSetMealsIntoFastingTodoItems,
  mapIncompleteSetMealsIntoFastingTodoItems,
  mapSetMealsIntoTodoItems,
} from './set-meal-items';
import { getTitleForTask, mapTodoDataIntoTodoItems } from './task-items';

const onPress = () => undefined;
const at = (hour: number, minute = 0) => new Date(2025, 2, 4, hour, minute);
/** Formats a time like the app. The computer that runs the tests may use a 12-hour or a 24-hour clock. */
const clock = (hour: number, minute = 0) => PrettyDisplayTime(at(hour, minute));
const openAt = (hour: number, minute = 0) => jest.setSystemTime(at(hour, minute));

const sensorApplied = (time: Date): ParticipantEvent => ({
  id: 'sensor',
  event_type: 'SETUP_GLUCOSE_MONITOR',
  level: 0,
  measured_at: time.toISOString(),
  measured_at_tz: 'UTC',
  test_configuration_id: null,
  created_at: time.toISOString(),
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('a task', () => {
  const task = (key: string, changes: Partial<TimelineContentItem> = {}) => {
    const item: TimelineContentItem = {
      id: '1',
      name: 'Check it',
      contentType: 'task',
      typeDescriptor: 'Task · 2 min · At home',
      eventType: { key },
      icon: { url: 'icon.png' },
      completedTitle: '',
      priority: null,
      ...changes,
    };
    return mapTimelineContentToTodoData([item])[0]!;
  };
  const describeTask = (key: string, events: ParticipantEvent[], isOverdue?: boolean, date?: Date) =>
    mapTodoDataIntoTodoItems({ todo: task(key), date, events, isOverdue, currentBlock: 'test_day', onPress })
      .descriptor;

  it('shows its details, when it is due, or how late it is', () => {
    openAt(10);
    const events = [sensorApplied(at(9, 10))];
    expect(describeTask('RETURN_STOOL_SAMPLE', events)).toEqual(['Task', '2 min', 'At home']);
    expect(describeTask('RETURN_STOOL_SAMPLE', events, true)).toEqual(['Task', 'Overdue']);
    for (const wasYesterdays of [false, true]) {
      const descriptor = describeTask('CONFIRM_GLUCOSE_MONITOR', events, wasYesterdays);
      expect(descriptor).toEqual(['Task', `Due at ${clock(10, 10)}`]);
    }
    expect(describeTask('CONFIRM_GLUCOSE_MONITOR', [])).toEqual(['Task', '2 min', 'At home']);
    openAt(12, 10);
    expect(describeTask('CONFIRM_GLUCOSE_MONITOR', events, true)).toEqual(['Task', 'About 2 hours overdue']);
  });

  it('waits for the sensor on the test day', () => {
    openAt(10);
    const details = ['Task', '2 min', 'At home'];
    expect(describeTask('CGM_SCAN_INITIAL', [])).toEqual([...details, '6 hours after sensor applied']);
    expect(describeTask('CGM_SCAN_INITIAL', [sensorApplied(at(7))])).toEqual([
      ...details,
      `Due after ${clock(13)}`,
    ]);
    expect(describeTask('CGM_SCAN_INITIAL', [sensorApplied(at(4))])).toEqual(details);
    // On the next day's list, the sensor is ready: it has the whole night.
    const date = new Date(2025, 2, 5);
    expect(describeTask('CGM_SCAN_INITIAL', [sensorApplied(at(7))], false, date)).toEqual(details);
  });

  it('has another title once it is done', () => {
    openAt(10);
    const pickDate = task('SELECT_START_DATE', { completedTitle: 'Picked' });
    expect(getTitleForTask(pickDate, false, at(0))).toBe('Check it');
    expect(getTitleForTask(pickDate, true, new Date(2025, 2, 5))).toBe('Your tests start tomorrow');
    expect(getTitleForTask(pickDate, true, new Date(2025, 2, 11))).toBe('Your tests start Tue 11 Mar');
    expect(getTitleForTask(pickDate, true, null)).toBe("You've picked a start date");
    expect(getTitleForTask(task('X', { completedTitle: 'Checked' }), true, null)).toBe('Checked');
    expect(getTitleForTask(task('X'), true, null)).toBe('Check it');
  });
});

describe('a set meal', () => {
  const setMeal = (type: 'b' | 'l', context: string, fast = 0): SetMealConfig => ({
    date: '2025-03-04',
    set_meal_type: type,
    set_meal_context_type: context,
    fasting_period: fast,
  });
  const breakfast = {
    meal_type: 'Breakfast',
    start_at: at(8, 15).toISOString(),
    dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }],
  };

  it('shows when to eat it', () => {
    openAt(10);
    const item = (config: SetMealConfig, more: object = {}) =>
      mapSetMealsIntoTodoItems({ setMeal: config, todaysMeals: [], isCookies: false, onPress, ...more });
    const lunch = setMeal('l', 'LUNCH_240_POST_BREAKFAST');
    expect(item(lunch)).toMatchObject({
      title: 'Eat & log your lunch muffins',
      descriptor: ['Set lunch', '4 hours after breakfast'],
      dependentMealType: 'Breakfast',
      minutesFromDependentMealType: 240,
    });
    expect(item(lunch, { todaysMeals: [breakfast] }).descriptor[1]).toBe(`Due at ${clock(12, 15)}`);
    expect(item(lunch, { isOverdue: true }).descriptor[1]).toBe('Overdue');

    const first = setMeal('b', 'BREAKFAST_0');
    expect(item(first).descriptor[1]).toBe('First meal of the day');
    expect(item(first, { obstacle: 'Not today' }).descriptor[1]).toBe('Not today');
  });

  it('makes it too late for research blood, which has to be taken before the meal', () => {
    const test = { date: '2025-03-04', time_after_breakfast: 0, blood_test_type: 'NIGHTINGALE' } as const;
    const whenToDoIt = (todaysMeals: object[]) =>
      mapBloodTestsIntoTodoItems({ test, todaysMeals, onPress }).descriptor[1];
    expect(whenToDoIt([])).toBe('After 10 hours of fasting');
    expect(whenToDoIt([breakfast])).toBe('Log only if done before eating');
  });

  it('is followed by its fast', () => {
    openAt(10);
    const titleOf = (fast: number) =>
      mapIncompleteSetMealsIntoFastingTodoItems(setMeal('b', 'BREAKFAST_0', fast), onPress).title;
    expect([titleOf(180), titleOf(150)]).toEqual(['Fast for 3 hours', 'Fast for 2 hours 30 minutes']);
    const eaten = { setMealConfig: setMeal('b', 'BREAKFAST_0', 180), meal: breakfast };
    expect(mapCompletedSetMealsIntoFastingTodoItems(eaten, onPress)).toMatchObject({
      title: `Fast until ${clock(11, 15)}`,
      descriptor: ['Task', 'In progress'],
    });
  });
});
