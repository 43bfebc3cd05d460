import type { GutBacterium, TestResult } from '~/services/user-test-results/types';

import { displayAbundance, transformResultsForBacteriaDisplay } from './bacteria-history';
import { sortBacteria } from './sorting';

const bug = (sgb_name: string, friendly_name: string, abundance_raw: number) =>
  ({ sgb_name, friendly_name, abundance_raw, newly_discovered: false }) as GutBacterium;

const cycle = (testing_cycle: number, good_gut_bugs?: GutBacterium[]) =>
  ({
    testing_cycle,
    tested_at: `2026-0${testing_cycle}-01`,
    results: { microbiome: good_gut_bugs && { good_gut_bugs, bad_gut_bugs: [] } },
  }) as unknown as TestResult;

const { good, bad } = transformResultsForBacteriaDisplay({
  test_results: [
    cycle(1, [bug('x', 'Oat worker', 5), bug('y', 'bean lover', 1)]),
    cycle(2),
    cycle(3, [bug('z', 'Bean lover', 1), bug('x', 'Renamed', 0.2)]),
  ],
});

test('follows a bacterium through all tests that report it, and keeps its first name', () => {
  expect(bad).toEqual([]);
  expect(good.map(({ friendlyName, history }) => [friendlyName, history.map(({ date }) => date)])).toEqual([
    ['Oat worker', ['2026-01-01', '2026-03-01']],
    ['bean lover', ['2026-01-01']],
    ['Bean lover', ['2026-03-01']],
  ]);
});

test('sorts by the amount in the latest test or by name, ignores case, and keeps the order of equal entries', () => {
  const names = (...sorting: Parameters<typeof sortBacteria>) =>
    sortBacteria(...sorting).map(({ sgb_name }) => sgb_name);
  const byQuantity = { mechanism: 'Quantity', order: 'desc' } as const;
  expect(names(good, byQuantity)).toEqual(['y', 'z', 'x']);
  expect(names(good.toReversed(), byQuantity)).toEqual(['z', 'y', 'x']);
  expect(names(good, { mechanism: 'Alphabetical', order: 'asc' })).toEqual(['y', 'z', 'x']);
  expect(names(good, { mechanism: 'Alphabetical', order: 'desc' })).toEqual(['x', 'y', 'z']);
});

test.each([
  [100, true, '100%'],
  [99.96, true, '100%'],
  [45.5, true, '46%'],
  [12.345, true, '12%'],
  [9.96, true, '10%'],
  [0.125, true, '0.13%'],
  [0.0456, true, '0.046%'],
  [0.0015, true, '0.002%'],
  [0.00123, true, '0.001%'],
  [0.0004, true, 'TRACE'],
  [0.0004, false, '0%'],
  [0, true, 'TRACE'],
])('an amount of %p percent (discovered: %p) is shown as %s', (abundance_raw, discovered, text) => {
  expect(displayAbundance({ date: '', abundance_raw, abundance_normalised: 0, discovered })).toBe(text);
});
