import {
  checkOverduePredicate,
  getBloodTestOverdueRule,
  getSetMealOverdueRule,
  getTaskOverdueRule,
} from './overdue-rules';
import { ParticipantEventKey } from './participant-event-keys';
import type { ParticipantEvent } from './participant-events';
import { calculateRetestOverdueEndDate } from './retests';
import { anyOverdueRuleAndIncomplete, isTaskDone } from './task-completion';

const { TaskApplyBloodSugarSensor, TaskCheckBloodSugarSensor, TaskReflectBiology, TaskReturnStoolSample } =
  ParticipantEventKey;

/** In 2025 the clocks change on 9 March in America and on 30 March in Europe. */
const at = (day: number, hour = 12, minute = 0, second = 0) => new Date(2025, 2, day, hour, minute, second);

const event = (key: string, measuredAt: Date, retest: string | null = null): ParticipantEvent => ({
  id: `${key}-${measuredAt.getTime()}`,
  event_type: key,
  level: 0,
  measured_at: measuredAt.toISOString(),
  measured_at_tz: 'UTC',
  test_configuration_id: retest,
  created_at: measuredAt.toISOString(),
});

describe('a deadline', () => {
  const sensorApplied = [
    event(TaskApplyBloodSugarSensor, at(30, 9, 10)),
    event(TaskApplyBloodSugarSensor, at(30, 7)),
  ];
  const checkSensor = getTaskOverdueRule(TaskCheckBloodSugarSensor);
  const eaten = (meal_type: string, start: Date) => ({
    meal_type,
    start_at: start.toISOString(),
    dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }],
  });
  const meals = [eaten('Breakfast', at(30, 8)), eaten('Lunch', at(30, 12, 30))];

  it.each([
    ['by the clock', getTaskOverdueRule(TaskApplyBloodSugarSensor), at(30, 20), at(30, 20, 0, 1)],
    ['after the last event of another task', checkSensor, at(30, 10, 10), at(30, 10, 10, 1)],
    ['after breakfast', getSetMealOverdueRule('LUNCH_240_POST_BREAKFAST'), at(30, 12), at(30, 12, 0, 1)],
    ['after lunch', getBloodTestOverdueRule(360), at(30, 14, 30), at(30, 14, 30, 1)],
  ])('%s passes right after its moment', (_case, rule, lastMoment, firstLateMoment) => {
    expect(checkOverduePredicate(rule!, sensorApplied, meals, lastMoment)).toBe(false);
    expect(checkOverduePredicate(rule!, sensorApplied, meals, firstLateMoment)).toBe(true);
  });

  it.each([
    ['without a time', getTaskOverdueRule(TaskReturnStoolSample)],
    ['after an event that never came', checkSensor],
    ['after a meal that isn’t logged', getBloodTestOverdueRule(360)],
  ])('%s does not pass on its day', (_case, rule) => {
    expect(checkOverduePredicate(rule!, [], [], at(30, 23, 59))).toBe(false);
  });

  it('is missing for most tasks, the test breakfast, and blood that is taken before it', () => {
    expect(getTaskOverdueRule(ParticipantEventKey.LessonSleep)).toBeUndefined();
    expect(getSetMealOverdueRule('BREAKFAST_0')).toBeUndefined();
    expect(getBloodTestOverdueRule(0)).toBeUndefined();
  });
});

describe('a task is done', () => {
  it('for one local day if it recurs', () => {
    const events = [event(TaskReflectBiology, at(9, 23, 59))];
    expect(isTaskDone(TaskReflectBiology, events, at(9, 0, 1))).toBe(true);
    expect(isTaskDone(TaskReflectBiology, events, at(10, 0, 1))).toBe(false);
  });

  it('for good if it doesn’t recur, but separately for each retest', () => {
    const events = [event(TaskReturnStoolSample, at(1)), event(TaskReturnStoolSample, at(2), 'retest-1')];
    const rule = getTaskOverdueRule(TaskReturnStoolSample);
    expect(anyOverdueRuleAndIncomplete(rule, TaskReturnStoolSample, events, at(20))).toBe(false);
    expect(anyOverdueRuleAndIncomplete(rule, TaskReturnStoolSample, events, at(20), 'retest-1')).toBe(false);
    expect(anyOverdueRuleAndIncomplete(rule, TaskReturnStoolSample, events, at(20), 'retest-2')).toBe(true);
    expect(anyOverdueRuleAndIncomplete(undefined, TaskReturnStoolSample, [], at(20))).toBe(false);
  });
});

it('a retest stays active until the end of the ninth day after its start', () => {
  expect(calculateRetestOverdueEndDate(at(1))).toEqual(new Date(2025, 2, 10, 23, 59, 59, 999));
});
