import { moveLateTests, type StudyTests } from './late-tests';

/** The test day is Tuesday, 4 March. */
const at = (day: number, hours = 0) => new Date(2025, 2, day, hours);
const dateOf = (day: number) => `2025-03-0${day}`;

const tests: StudyTests = {
  set_meals: [
    { date: dateOf(4), set_meal_type: 'b', set_meal_context_type: 'BREAKFAST_0', fasting_period: 240 },
    {
      date: dateOf(4),
      set_meal_type: 'l',
      set_meal_context_type: 'LUNCH_240_POST_BREAKFAST',
      fasting_period: 120,
    },
  ],
  blood_tests: [{ date: dateOf(4), time_after_breakfast: 360, blood_test_type: 'TASSO' }],
};

const eaten = (meal_type: string, start: Date) => ({
  meal_type,
  start_at: start.toISOString(),
  dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }],
});
const taken = (time: Date) => ({ measured_at: time.toISOString(), blood_spot_card_type: 360 }) as const;

/** The days of the breakfast, the lunch and the blood test. */
const daysOf = ({ set_meals = [], blood_tests = [] }: StudyTests) =>
  [...set_meals, ...blood_tests].map(({ date }) => Number(date.slice(-1)));

it.each([
  ['is left on its day until something of it is eaten', 5, {}, [4, 4, 4]],
  ['goes on on the day of its breakfast', 5, { meals: [eaten('Breakfast', at(5, 8))] }, [5, 5, 5]],
  [
    'goes on with the lunch that is left of it',
    6,
    { meals: [eaten('Breakfast', at(4, 8)), eaten('Lunch', at(6, 12))] },
    [4, 6, 6],
  ],
  [
    'asks for no blood twice',
    5,
    { meals: [eaten('Lunch', at(5, 12))], cards: [taken(at(4, 15))] },
    [5, 5, 4],
  ],
  ['is over after its day', 5, { meals: [eaten('Breakfast', at(4, 8))] }, [4, 4, 4]],
  ['waits a night for a late sensor', 5, { sensorReadyAt: at(4, 16) }, [5, 5, 5]],
  ['waits for no sensor that was ready by noon', 5, { sensorReadyAt: at(4, 12) }, [4, 4, 4]],
] as const)('a missed test %s', (_case, today, done, days) => {
  expect(daysOf(moveLateTests(tests, { meals: [], cards: [], ...done }, at(today)))).toEqual(days);
});
