import { suggestFor } from '../progress/checkins.ts';
import { measureDiet } from './diet-measures.ts';
import type { Meal } from './meal.ts';

const SUNDAY = '2026-12-20';

const eat = (time: string, food: string, grams = 300, day = SUNDAY) => {
  const servings = [{ id: food, food: { id: food }, quantity: String(grams), unit: 'g', eaten: '1' }];
  const start_at = `${day}T${time}:00Z`;
  return {
    day,
    start_at,
    start_at_tz: 'UTC',
    dishes: [{ serves: 1, serves_eaten: 1, servings }],
  } as unknown as Meal;
};

test.each([
  [
    'a shorter eating window is suggested if it is long',
    [eat('07:00', 'kidney-beans'), eat('20:00', 'kidney-beans')],
    true,
  ],
  ['but not if it is short', [eat('12:00', 'kidney-beans'), eat('17:00', 'kidney-beans')], false],
])('%s', (_, meals, isSuggested) => {
  expect(suggestFor(meals, SUNDAY).includes('EATING_WINDOW')).toBe(isSuggested);
});

test('more protein is only suggested to members who eat little', () => {
  const suggested = (grams: number) => suggestFor([eat('12:00', 'chicken-breast', grams)], SUNDAY);
  expect([suggested(150).includes('PROTEIN'), suggested(500).includes('PROTEIN')]).toEqual([true, false]);
});

test('averages leave out today', () => {
  const yesterday = [eat('09:00', 'kidney-beans'), eat('18:00', 'kidney-beans')];
  const today = eat('09:00', 'white-bread', 50, '2026-12-21');
  const averages = (meals: Meal[], dayUnderWay?: string) =>
    measureDiet(meals, SUNDAY, '2026-12-26', dayUnderWay)
      .filter(({ type }) => ['FIBRE', 'PROTEIN', 'EATING_WINDOW'].includes(type))
      .map(({ type, value }) => [type, value]);
  expect(averages([...yesterday, today], '2026-12-21')).toEqual(averages(yesterday));
  expect(averages([today], '2026-12-21')).toEqual([]);
});

test('too few plants are only reported at the end of the week', () => {
  const measuresPlants = (dayUnderWay: string) =>
    measureDiet([eat('09:00', 'kidney-beans')], SUNDAY, '2026-12-26', dayUnderWay).some(
      ({ type }) => type === 'PLANT',
    );
  expect([SUNDAY, '2026-12-26', '2026-12-27'].map(measuresPlants)).toEqual([false, true, true]);
});

test('water, black coffee and test meals aren’t measured', () => {
  const meals = [eat('09:00', 'kidney-beans'), eat('18:00', 'kidney-beans')];
  const others = [
    eat('06:00', 'water'),
    eat('22:00', 'coffee'),
    eat('08:00', 'test-muffin', 190, '2026-12-21'),
  ];
  const measure = (eaten: Meal[]) => measureDiet(eaten, SUNDAY, '2026-12-26');
  expect(measure([...meals, ...others])).toEqual(measure(meals));
  expect(measure(others)).toEqual([]);
});

test('fat sources are judged by quality, not by amount', () => {
  const foods = ['olive-oil', 'avocado', 'salmon', 'banana', 'soya-milk', 'butter', 'cheddar'];
  const measures = measureDiet(
    [eat('12:00', 'kidney-beans'), ...foods.map((food) => eat('13:00', food))],
    SUNDAY,
    SUNDAY,
  );
  const fat = measures.find(({ type }) => type === 'LOWER_QUALITY_FAT');
  expect(fat?.sources.map(({ foodId }) => foodId)).toEqual(['butter', 'cheddar']);
  // The two sources make up the whole value.
  const sum = fat!.sources.reduce((all, { percent }) => all + percent, 0);
  expect(100 * fat!.value).toBeCloseTo(sum);
});

test.each([
  ['10:00', '18:00'],
  ['10:20', '18:20'],
])('an eating window of eight hours is excellent: %s to %s', (first, last) => {
  const measures = measureDiet([eat(first, 'kidney-beans'), eat(last, 'kidney-beans')], SUNDAY, SUNDAY);
  expect(measures.find(({ type }) => type === 'EATING_WINDOW')).toMatchObject({ band: 'EXCELLENT' });
});

test.each([
  ['a late shift', ['02:00', '07:00', '22:00'], { firstHour: 22, lastHour: 7, value: 9 }],
  ['a snack after midnight', ['01:00', '12:00', '19:00'], { firstHour: 12, lastHour: 1, value: 13 }],
  ['an early breakfast', ['05:00', '19:00', '19:00'], { firstHour: 5, lastHour: 19, value: 14 }],
  ['a breakfast before four', ['03:45', '12:00', '20:30'], { firstHour: 3.75, lastHour: 20.5, value: 16.75 }],
])('the eating window can go on after midnight: %s', (_, times, window) => {
  const measures = measureDiet(
    times.map((time) => eat(time, 'kidney-beans')),
    SUNDAY,
    SUNDAY,
  );
  expect(measures.find(({ type }) => type === 'EATING_WINDOW')?.days).toMatchObject([window]);
});
