import type { GutBacterium } from '~/services/user-test-results/types';
import { t } from '~/translations/i18n';

import { compareBugs, getBugCopyText, type BacteriaType } from './gut-bugs';
import { getMicrobiomeChartCopyText } from './GutProgress';
import { getColor } from './ScoreHistoryChart';
import { sortNewBoostersFirst } from './sort-boosters';

test.each([
  [undefined, 49.4, 'first-test.bad'],
  [undefined, 49.6, 'first-test.good'],
  [76, 73, 'retest.decline'],
  [81, 78, 'retest.high-scorer.decline'],
  [81, 76, 'retest.decline'],
  [75, 75, 'retest.no-change'],
  [90, 94, 'retest.high-scorer.no-change'],
  [90, 95, 'retest.improvement'],
  [40, 40, 'retest.no-change'],
  [40, 41, 'retest.improvement'],
])('a score of %p followed by %p gives the text %s', (previous, current, expected) => {
  const key = getMicrobiomeChartCopyText(current, previous);
  expect(key).toMatch(new RegExp(`microbiome-chart\\.${expected}$`));
});

const NO_CHANGE = 'Improvements can take time. Keep up the hard work.';
test.each<[BacteriaType, number, number, string]>([
  ['good', 3, 5, 'Great progress. Your “good” bacteria have really improved.'],
  ['good', 3, 0, 'You’ve gained new “good” bacteria. Keep up the hard work.'],
  ['good', -1, 2, 'Great progress. You’ve increased some of your “good” bacteria.'],
  ['good', 0, 0, NO_CHANGE],
  ['bad', -2, 4, 'Great progress. Your “bad” bacteria have really improved.'],
  ['bad', -2, 0, 'You now have fewer “bad” bacteria. Keep up the hard work.'],
  ['bad', 2, 4, 'Great progress. You’ve decreased some of your “bad” bacteria.'],
  ['bad', 2, 0, NO_CHANGE],
])('%s bacteria with a change of %i in number and %i improvements: %s', (type, count, favourable, text) => {
  expect(t(getBugCopyText(type, { count, favourable }))).toBe(text);
});

test('compares each bacterium with the previous test', () => {
  const bug = (sgb_name: string, abundance_raw: number) =>
    ({ sgb_name, abundance_raw, discovered: abundance_raw > 0 }) as GutBacterium;
  const before = [bug('a', 1), bug('b', 2), bug('c', 0), bug('d', 1)];
  const after = [bug('d', 1), bug('c', 0.5), bug('b', 1), bug('a', 3)];
  expect(compareBugs('good', after, before)).toEqual({ count: 1, favourable: 2 });
  expect(compareBugs('bad', after, before)).toEqual({ count: 1, favourable: 1 });
  expect(compareBugs('bad', after, undefined)).toBeUndefined();
});

test('a point has the colour of its exact score', () => {
  expect(getColor(24.6)).toBe(getColor(0));
  expect(getColor(25)).not.toBe(getColor(24.6));
});

test('new boosters come first, sorted by score', () => {
  const foods = [
    { id: 'a', name: 'A', score: 80 },
    { id: 'b', name: 'B', score: 60 },
    { id: 'c', name: 'C' },
  ];
  expect(sortNewBoostersFirst(foods, ['a']).map(({ id }) => id)).toEqual(['b', 'c', 'a']);
});
