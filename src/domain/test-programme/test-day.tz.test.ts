import { addDays, set } from 'date-fns';

import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';

import type { ParticipantEvent } from './participant-events';
import { atTimeOfTestDay, findTestStage, type TestStage } from './test-day';

const studyStart = new Date(2025, 2, 4);

/** Times past "24:00" are in the night after the test day. */
const at = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return set(addDays(studyStart, Math.floor(hours! / 24)), { hours: hours! % 24, minutes });
};
const event = (event_type: string, time: Date) =>
  ({ event_type, measured_at: time.toISOString() }) as ParticipantEvent;
const meal = (meal_type: string, time: string): LoggedMeal => ({
  meal_type,
  start_at: at(time).toISOString(),
  dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }],
});

it.each<[now: string, stage: TestStage, sensorOn: string, breakfast: string, lunch: string]>([
  ['7:59', 'sensor-first', '', '', ''],
  ['8:01', 'sensor-too-late', '', '', ''],
  ['9:00', 'calibrating', '8:00', '', ''],
  ['14:00', 'ready', '8:00', '', ''],
  ['9:00', 'ready-too-late', '8:01', '', ''],
  ['17:30', 'over', '8:01', '', ''],
  ['9:00', 'under-way', '', '8:00', ''],
  ['21:59', 'under-way', '8:00', '17:29', ''],
  ['22:00', 'over', '10:00', '17:29', ''],
  ['19:00', 'over', '8:00', '17:30', ''],
  // The blood test is due at 23:59, so the test goes on after midnight.
  ['26:59', 'under-way', '8:00', '17:29', '21:59'],
  ['24:30', 'over', '8:00', '17:29', ''],
  ['27:00', 'not-today', '8:00', '17:29', '21:59'],
])('at %s the test is %s (sensor %s, breakfast %s, lunch %s)', (now, stage, sensorOn, breakfast, lunch) => {
  const events = [event('BOX_SCANNED', addDays(studyStart, -9))];
  if (sensorOn) events.unshift(event('SETUP_GLUCOSE_MONITOR', at(sensorOn)));
  const meals = Object.entries({ Breakfast: breakfast, Lunch: lunch }).flatMap(([type, time]) =>
    time ? meal(type, time) : [],
  );
  expect(findTestStage({ programme: { events, studyStart }, hasSensor: true, meals }, at(now))).toBe(stage);
});

it('judges test meals by the clock of the place where they were eaten', () => {
  const findStage = (start_at_tz?: string) => {
    const meals = [meal('Breakfast', '19:00'), meal('Lunch', '23:00')].map((one) => ({
      ...one,
      start_at_tz,
    }));
    const programme = { events: [event('BOX_SCANNED', addDays(studyStart, -9))], studyStart };
    return findTestStage({ programme, hasSensor: false, meals }, at('24:30'));
  };
  expect(findStage('Pacific/Honolulu')).toBe('under-way');
  expect([findStage(), findStage('Unknown/Place')]).toEqual(['over', 'over']);
});

it('puts times after midnight in the night after the test day, once that has come', () => {
  const tell = (now: string, clock: string) => {
    jest.useFakeTimers({ now: at(now) });
    return atTimeOfTestDay(studyStart, at(clock));
  };
  expect(tell('24:04', '0:04')).toEqual(at('24:04'));
  expect(tell('24:04', '23:52')).toEqual(at('23:52'));
  expect(tell('57:00', '0:04')).toEqual(at('24:04'));
  // In the early morning of the test day, the night after it hasn't come yet.
  expect(tell('1:30', '1:00')).toEqual(at('1:00'));
  jest.useRealTimers();
});
