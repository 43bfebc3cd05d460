import '~/translations/en/freemium-scores';
import { t } from '~/translations/i18n';
import { nameTable } from '~/utils/name-table';

/** The band of a score; `DEFAULT` is that of none. */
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

/** Those of real scores, from the lowest to the highest. */
const bands = [ScoreRange.POOR, ScoreRange.FAIR, ScoreRange.GOOD, ScoreRange.EXCELLENT] as const;
/** Where each band but the lowest begins. */
const BEGINNINGS = [30, 60, 90];

export const BAND_COLORS = bands.map((band) => SCORE_COLORS[band]);

/** The place of a score's band in that list, by which the animations know it. */
export const getMealScoreRange = (score: number): number =>
  BEGINNINGS.filter((beginning) => score >= beginning).length;

/** The band of this very value. What shows a number gives the rounded one. */
export function getScoreRange(score: Score): ScoreRange {
  const isReal = typeof score === 'number' && score <= 100;
  return (isReal && bands[getMealScoreRange(score)]) || ScoreRange.DEFAULT;
}

/** To the nearest ten, as free members see it; a missing score stays as it is. */
export function getRoundedScore(score: number): number;
export function getRoundedScore(score: Score): Score;
export function getRoundedScore(score: Score): Score {
  return typeof score === 'number' ? Math.round(score / 10) * 10 : score;
}

const getScoreAdvice = (score: Score): string => t(adviceKeys[getScoreRange(score)]);

export const useGetScoreAdvice = () => getScoreAdvice;
