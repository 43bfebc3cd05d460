import type { Advice, AdviceInsightBreakdown } from '~/services/insights/types';

import { isPublicAdvice } from '../advice/advice-rules';
import { getTrendBars, getTrendRows, type TrendWeek } from './trend-rows';

const adviceOf = (
  type: string,
  unit: AdviceInsightBreakdown['unit'],
  actual_value: number,
  status = 'PUBLIC',
): Advice => ({
  type,
  status,
  insight_breakdown: {
    unit,
    actual_value,
    bands: [
      { start: 10, end: 25, type: 'POOR' },
      { start: 25, end: 30, type: 'EXCELLENT' },
    ],
  },
  daily_breakdown: [],
  sources: [],
  articles: [],
  advice_recommendations_id: type,
});

const weeks: TrendWeek[] = [
  { score: 62, advice: [adviceOf('FIBRE', 'GRAMS', 21.4), adviceOf('UPF', 'PERCENTAGE', 0.18)] },
  { advice: [adviceOf('EATING_WINDOW', 'HOURS', 7.5)] },
  { score: 55, advice: [adviceOf('PROTEIN', 'GRAMS', 60, 'DRAFT')] },
  { score: 100, advice: [adviceOf('FIBRE', 'GRAMS', 42.8), adviceOf('PROTEIN', 'GRAMS', 80)] },
];

test('shows each measure by week, but leaves out one that is hidden in any week', () => {
  const rows = getTrendRows(weeks, 'KIV_SCORE', isPublicAdvice);
  const bars = Object.fromEntries(rows.map((row) => [row.type, getTrendBars(row, '')]));
  const labels = Object.entries(bars).map(([type, ofType]) => [type, ...ofType.map(({ label }) => label)]);
  expect(labels).toEqual([
    ['KIV_SCORE', '62', undefined, '55', '100'],
    ['FIBRE', '21', undefined, undefined, '43'],
    ['PLANT', undefined, undefined, undefined, undefined],
    ['UPF', '18', undefined, undefined, undefined],
    ['LOWER_QUALITY_FAT', undefined, undefined, undefined, undefined],
    ['EATING_WINDOW', undefined, '7h 30m', undefined, undefined],
  ]);
  expect(bars.KIV_SCORE?.map(({ height }) => height)).toEqual([0.62, 0, 0.55, 1]);
  // Values above all bands have the colour of the last band. Values below all bands have no colour.
  expect(bars.KIV_SCORE?.at(-1)?.color).toBe('scoresExcellent');
  expect(bars.FIBRE?.map(({ color }) => color)).toEqual([
    'scoresPoor',
    undefined,
    undefined,
    'scoresExcellent',
  ]);
  expect(bars.EATING_WINDOW?.[1]?.color).toBeUndefined();
});

test('a month without any score has no trends, even if it has advice', () => {
  const withoutScores = weeks.map(({ advice }) => ({ advice }));
  expect(getTrendRows(withoutScores, 'KIV_SCORE', isPublicAdvice)).toEqual([]);
});
