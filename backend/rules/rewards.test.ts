import type { LedgerEntry } from '../data/ledger.ts';
import { balanceOf, levelOf, plantsBetween, streakOf } from './rewards.ts';

const entry = (at: string, reason: LedgerEntry['reason'], amount = 10): LedgerEntry => ({
  id: at,
  username: 'anna',
  at,
  currency: 'BEAN',
  amount,
  reason,
});
const meal = (at: string) => entry(at, { type: 'meal', mealId: at, category: 'MEAL_LOGGED' });

test('a repaired day holds the streak together, once in seven days', () => {
  const meals = ['2026-03-02', '2026-03-03', '2026-03-05'].map((day) => meal(`${day}T12:00:00Z`));
  expect(streakOf(meals.slice(0, 2), '2026-03-05', 'UTC')).toMatchObject({
    length: 0,
    repairable: '2026-03-04',
  });
  const repaired = [...meals, entry('2026-03-05T12:00:01Z', { type: 'streak-repair', day: '2026-03-04' }, 0)];
  expect(streakOf(repaired, '2026-03-05', 'UTC').length).toBe(4);
  expect(streakOf(repaired, '2026-03-07', 'UTC')).toMatchObject({ length: 0, repairable: undefined });
  expect(streakOf(repaired, '2026-03-06', 'UTC').length).toBe(4);
});

test('a bought level costs its beans; a plant counts once a week', () => {
  const plants = (at: string, ...names: string[]) =>
    entry(at, {
      type: 'meal',
      mealId: at,
      category: 'UNIQUE_PLANT_COUNT',
      foods: names.map((name) => ({ id: name, name, photos: [] })),
    });
  const entries = [
    plants('2026-03-01T23:30:00Z', 'leek'),
    plants('2026-03-02T12:00:00Z', 'kale', 'rice'),
    plants('2026-03-03T12:00:00Z', 'rice'),
    entry('2026-03-03T13:00:00Z', { type: 'level', level: 2 }, -50),
  ];
  expect([balanceOf(entries, 'BEAN'), levelOf(entries)]).toEqual([-20, 2]);
  const namesIn = (timeZone: string) =>
    plantsBetween(entries, '2026-03-02', '2026-03-08', timeZone).map(({ name }) => name);
  expect(namesIn('UTC')).toEqual(['kale', 'rice']);
  expect(namesIn('Europe/Berlin')).toEqual(['leek', 'kale', 'rice']);
});
