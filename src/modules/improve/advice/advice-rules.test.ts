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
  ['below all bands', percent(0.02), 'EXCELLENT', 'Poor'],
  ['just within a band', percent(0.124), 'EXCELLENT', 'Excellent'],
  ['at its end', percent(0.13), 'GOOD', 'Good'],
  ['that rounds up to its end', percent(0.125), 'GOOD', 'Good'],
  ['in a gap', percent(0.25), 'IMPROVE', 'Poor'],
  ['above all bands', percent(0.7), 'IMPROVE', 'Poor'],
  ['in hours, which aren’t rounded', { ...percent(12.999), unit: 'HOURS' }, 'EXCELLENT', 'Excellent'],
] as const)('finds the category and the label of a value %s', (_case, insight, category, label) => {
  expect(getAdviceCategory(insight)).toBe(category);
  expect(getEffectiveBand(getDisplayValue(insight), bands).label).toBe(label);
});

test('the target is the range of the best band', () => {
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
])('splits %s hours into hours and minutes', (hours, parts) =>
  expect(getAdviceDuration(hours)).toEqual(parts),
);
