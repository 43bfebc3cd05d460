import '~/translations/en/freemium-scores';
import { t } from '~/translations/i18n';
import { nameTable } from '~/utils/name-table';

/** Bands of scores. `DEFAULT` means that there is no score. */
export const ScoreRange = nameTable('POOR', 'FAIR', 'GOOD', 'EXCELLENT', 'DEFAULT');
export type ScoreRange = keyof typeof ScoreRange;

export const SCORE_COLORS: Readonly<Record<ScoreRange, string>> = {
  POOR: '#E87B50',
  FAIR: '#F8BD3B',
  GOOD: '#52D18B',
  EXCELLENT: '#30BE70',
  DEFAULT: '#E2E2E2',
};

const adviceKeys = {
  POOR: 'freemium-feedback-advice.bad',
  FAIR: 'freemium-feedback-advice.poor',
  GOOD: 'freemium-feedback-advice.good',
  EXCELLENT: 'freemium-feedback-advice.excellent',
  DEFAULT: 'freemium-feedback-advice.none',
} as const satisfies Record<ScoreRange, string>;

type Score = number | null | undefined;

/** Bands of real scores, from the lowest to the highest. */
const bands = [ScoreRange.POOR, ScoreRange.FAIR, ScoreRange.GOOD, ScoreRange.EXCELLENT] as const;
/** Lowest score of each band except the first. */
const BEGINNINGS = [30, 60, 90];

export const BAND_COLORS = bands.map((band) => SCORE_COLORS[band]);

/** Returns the index of the score's band in `bands`. The animations use this index. */
export const getMealScoreRange = (score: number): number =>
  BEGINNINGS.filter((beginning) => score >= beginning).length;

/**
 * Returns the band of a score without rounding it first. If you also show the score as a number, pass the
 * rounded one.
 */
export function getScoreRange(score: Score): ScoreRange {
  const isReal = typeof score === 'number' && score <= 100;
  return (isReal && bands[getMealScoreRange(score)]) || ScoreRange.DEFAULT;
}

/** Rounds to the nearest ten, as free members see scores. A missing score stays as it is. */
export function getRoundedScore(score: number): number;
export function getRoundedScore(score: Score): Score;
export function getRoundedScore(score: Score): Score {
  return typeof score === 'number' ? Math.round(score / 10) * 10 : score;
}

const getScoreAdvice = (score: Score): string => t(adviceKeys[getScoreRange(score)]);

export const useGetScoreAdvice = () => getScoreAdvice;
