import type { ColorRole } from 'design-system/blocks/tokens/colors';

import type { Advice, AdviceBand, AdviceInsightBreakdown } from '~/services/insights/types';

import {
  getAdviceDurationDisplay,
  getBandColorForType,
  getDisplayValue,
  SCORE_BANDS,
  SUPPORTED_TYPES,
  type MeasureType,
} from '../advice/advice-rules';

/** The values of one measure for each week of a month. */
export interface TrendRow {
  type: MeasureType;
  /** One value per week. `undefined` for a week without a value. */
  values: (number | undefined)[];
  unit: AdviceInsightBreakdown['unit'];
  bands: readonly AdviceBand[];
}

export interface TrendWeek {
  score?: number;
  advice: readonly Advice[];
}

/**
 * Returns a row for the member's score, and one for each measure that may be shown. Returns no rows if no
 * week has a score.
 */
export function getTrendRows(
  weeks: readonly TrendWeek[],
  scoreType: 'KIV_SCORE' | 'DIET_SCORE',
  isShown: (advice: Advice) => boolean,
): TrendRow[] {
  if (weeks.every(({ score }) => score === undefined)) return [];
  const scores = weeks.map(({ score }) => score);
  const measures = SUPPORTED_TYPES.flatMap((type): TrendRow[] => {
    const records = weeks.map(({ advice }) => advice.find((one) => one.type === type));
    if (records.some((record) => record && !isShown(record))) return [];
    const insights = records.map((record) => record?.insight_breakdown);
    const { unit = 'QUANTITY', bands = [] } = insights.findLast((insight) => insight) ?? {};
    return [{ type, values: insights.map((insight) => insight?.actual_value), unit, bands }];
  });
  return [{ type: scoreType, values: scores, unit: 'QUANTITY', bands: SCORE_BANDS }, ...measures];
}

interface TrendBar {
  /** For example "21g" or "7h 30m". Missing for a week without a value. */
  label?: string;
  /** As a fraction of the month's highest value. */
  height: number;
  color?: ColorRole;
}

export function getTrendBars({ type, values, unit, bands }: TrendRow, unitText: string): TrendBar[] {
  const shown = values.map((value) => value && getDisplayValue({ unit, actual_value: value }));
  const highest = Math.max(0, ...shown.map((value) => value ?? 0));
  return shown.map((value, week) => {
    if (value === undefined) return { height: 0 };
    return {
      label: type === 'EATING_WINDOW' ? getAdviceDurationDisplay(values[week]!) : `${value}${unitText}`,
      height: highest > 0 ? Math.max(0, value / highest) : 0,
      color: getBandColor(value, bands),
    };
  });
}

/** Returns the colour of the band that contains the value. The last band also contains all higher values. */
function getBandColor(value: number, bands: readonly AdviceBand[]): ColorRole | undefined {
  const last = Math.max(...bands.map(({ end }) => end));
  const band = bands.find(({ start, end }) => start <= value && (value < end || end === last));
  return band && getBandColorForType(band.type);
}
