import { statusOf, streakOn } from './streak.ts';

const days = (...dates: string[]) => new Set(dates.map((date) => `2026-03-${date}`));

test('a missed day can be made good the day after, once in seven days', () => {
  const meals = days('02', '03', '05');
  const broken = streakOn('2026-03-05', meals, new Set());
  expect(broken).toMatchObject({ length: 1, longest: 2, latestDay: '2026-03-05', repairable: '2026-03-04' });
  expect(['03', '04', '05', '06'].map((date) => statusOf(`2026-03-${date}`, broken))).toEqual([
    'HIT',
    'REPAIRABLE',
    'HIT',
    'AVAILABLE',
  ]);

  const repaired = streakOn('2026-03-05', meals, days('04'));
  expect(repaired).toMatchObject({ length: 4, longest: 4, repairable: undefined });
  expect(statusOf('2026-03-04', repaired)).toBe('REPAIRED');

  const missedAgain = (today: string, lastMeal: string[]) =>
    streakOn(today, days('02', '03', '05', ...lastMeal), days('04')).repairable;
  expect(missedAgain('2026-03-07', [])).toBeUndefined();
  expect(missedAgain('2026-03-11', ['06', '07', '08', '09'])).toBe('2026-03-10');
});

test('today is no miss yet; two missed days are lost', () => {
  const meals = days('01', '02', '03');
  expect(streakOn('2026-03-04', meals, new Set())).toMatchObject({ length: 3, repairable: undefined });
  const later = streakOn('2026-03-06', meals, new Set());
  expect(later).toMatchObject({ length: 0, longest: 3, repairable: undefined });
  expect(statusOf('2026-03-05', later)).toBe('MISS');
});
