import type { AdviceBand, AdviceInsightBreakdown } from '~/services/insights/types';

import {
  getAdviceCategory,
  getAdviceDuration,
  getAdviceTarget,
  getDisplayValue,
  getEffectiveBand,
} from './advice-rules';

const bands: AdviceBand[] = [
  { start: 5, end: 13, type: 'EXCELLENT' },
  { start: 13, end: 20, type: 'GOOD' },
  { start: 30, end: 50, type: 'POOR' },
];
const percent = (actual_value: number): AdviceInsightBreakdown => ({
  unit: 'PERCENTAGE',
  actual_value,
  bands,
});

test.each([
  ['that is written like the target', 0.134, 'EXCELLENT', 'Excellent'],
  ['a half that rounds up into the next band', 0.135, 'GOOD', 'Good'],
  ['below all bands', 0.02, 'EXCELLENT', 'Poor'],
  ['in a gap', 0.25, 'IMPROVE', 'Poor'],
  ['above all bands', 0.7, 'IMPROVE', 'Poor'],
])('a value %s', (_case, value, category, label) => {
  const insight = percent(value);
  expect(getAdviceCategory(insight)).toBe(category);
  expect(getEffectiveBand(getDisplayValue(insight), bands).label).toBe(label);
});

test('whoever eats within the target’s ten hours has reached it', () => {
  const hours: AdviceBand[] = [
    { start: 0, end: 8, type: 'GOOD' },
    { start: 8, end: 10, type: 'EXCELLENT' },
    { start: 10, end: 12, type: 'GOOD' },
  ];
  const judge = (actual_value: number) => getAdviceCategory({ unit: 'HOURS', actual_value, bands: hours });
  expect([7.9, 10, 10.005, 10.1].map(judge)).toEqual(['GOOD', 'EXCELLENT', 'EXCELLENT', 'GOOD']);
});

test('the target is where the best band lies', () => {
  const [best, good, poor] = bands as [AdviceBand, AdviceBand, AdviceBand];
  const targetOf = (...ofMeasure: AdviceBand[]) => getAdviceTarget({ ...percent(0), bands: ofMeasure });
  expect(targetOf(best, good)).toEqual({ prefix: '≤', value: '13' });
  expect(targetOf(good, best)).toEqual({ prefix: '≥', value: '5' });
  expect(targetOf(good, best, poor)).toEqual({ value: '5-13' });
  expect(targetOf(good, poor)).toEqual({ prefix: '≥', value: '30' });
});

test.each([
  [7.5, { hours: '7', minutes: '30' }],
  [7.995, { hours: '8' }],
  [0.25, { minutes: '15' }],
  [0, {}],
])('%s hours', (hours, parts) => expect(getAdviceDuration(hours)).toEqual(parts));
