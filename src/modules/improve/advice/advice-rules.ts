import type { ColorRole } from 'design-system/blocks/tokens/colors';

import { findBand, toShownValue } from '~/domain/scores/bands';
import type { Advice, AdviceBand, AdviceBandType, AdviceInsightBreakdown } from '~/services/insights/types';

/** The measures that the app can show. The server may send others. */
export const SUPPORTED_TYPES = [
  'FIBRE',
  'PLANT',
  'UPF',
  'LOWER_QUALITY_FAT',
  'PROTEIN',
  'EATING_WINDOW',
] as const;
export type SupportedAdviceType = (typeof SUPPORTED_TYPES)[number];
/** Scores are shown like measures, but have no advice. */
export type MeasureType = SupportedAdviceType | 'KIV_SCORE' | 'DIET_SCORE';
export type ShownAdvice = Advice & { type: SupportedAdviceType };

export const isPublicAdvice = (advice: Advice): advice is ShownAdvice =>
  advice.status === 'PUBLIC' && SUPPORTED_TYPES.some((type) => type === advice.type);

const BAND_LOOKS: Record<AdviceBandType, { label: string; color: ColorRole }> = {
  BAD: { label: 'Bad', color: 'scoresBad' },
  POOR: { label: 'Poor', color: 'scoresPoor' },
  GOOD: { label: 'Good', color: 'scoresGood' },
  EXCELLENT: { label: 'Excellent', color: 'scoresExcellent' },
};
export const getBandColorForType = (type: AdviceBandType): ColorRole => BAND_LOOKS[type].color;

/**
 * Returns the value in the unit of the bands. Percentages and grams are rounded: 0.124 gives 12 for a
 * percentage.
 */
export const getDisplayValue = ({ unit, actual_value }: Omit<AdviceInsightBreakdown, 'bands'>): number =>
  toShownValue(unit, actual_value);

export const ADVICE_CATEGORIES = ['EXCELLENT', 'GOOD', 'IMPROVE'] as const;
export type AdviceCategory = (typeof ADVICE_CATEGORIES)[number];

export function getAdviceCategory(insight: AdviceInsightBreakdown): AdviceCategory {
  const { bands } = insight;
  const value = getDisplayValue(insight);
  const [first, last] = [bands[0], bands.at(-1)];
  const beyond = (last && value >= last.end && last) || (first && value <= first.start && first);
  const type = (findBand(value, bands) ?? (beyond || undefined))?.type;
  return type === 'EXCELLENT' || type === 'GOOD' ? type : 'IMPROVE';
}

/** Returns the label and colour of a value. Values outside all bands get those of the last band. */
export const getEffectiveBand = (value: number, bands: readonly AdviceBand[]) =>
  BAND_LOOKS[(findBand(value, bands) ?? bands.at(-1))?.type ?? 'EXCELLENT'];

/** Bands for scores from 0 to 100. */
export const SCORE_BANDS: readonly AdviceBand[] = [
  { start: 0, end: 25, type: 'BAD' },
  { start: 25, end: 50, type: 'POOR' },
  { start: 50, end: 75, type: 'GOOD' },
  { start: 75, end: 100, type: 'EXCELLENT' },
];
export const getScoreName = (score: number): string => getEffectiveBand(score, SCORE_BANDS).label;

export const getExcellentBand = ({ bands }: AdviceInsightBreakdown) =>
  bands.find(({ type }) => type === 'EXCELLENT');

/** Returns the range of the best band: "20-40", or "10" with the prefix "≤", or "30" with the prefix "≥". */
export function getAdviceTarget(insight: AdviceInsightBreakdown): { prefix?: string; value?: string } {
  const { bands } = insight;
  const best = getExcellentBand(insight) ?? bands.at(-1);
  if (!best) return {};
  if (best === bands.at(-1)) return { prefix: '≥', value: String(best.start) };
  if (best === bands[0]) return { prefix: '≤', value: String(best.end) };
  return { value: `${best.start}-${best.end}` };
}

/** Splits a duration into hours and minutes. Leaves out a part that is 0. */
export function getAdviceDuration(hours: number): { hours?: string; minutes?: string } {
  const minutes = Math.round(hours * 60);
  return {
    hours: minutes >= 60 ? String(Math.floor(minutes / 60)) : undefined,
    minutes: minutes % 60 > 0 ? String(minutes % 60) : undefined,
  };
}

/** For example "7h 30m". Empty for 0 hours. */
export function getAdviceDurationDisplay(hours: number): string {
  const duration = getAdviceDuration(hours);
  return [duration.hours && `${duration.hours}h`, duration.minutes && `${duration.minutes}m`]
    .filter(Boolean)
    .join(' ');
}
