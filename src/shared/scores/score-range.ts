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

/** The band of this very value. What shows a number gives the rounded one. */
export function getScoreRange(score: Score): ScoreRange {
  if (score === null || score === undefined) return ScoreRange.DEFAULT;
  if (score < 30) return ScoreRange.POOR;
  if (score < 60) return ScoreRange.FAIR;
  if (score < 90) return ScoreRange.GOOD;
  return score <= 100 ? ScoreRange.EXCELLENT : ScoreRange.DEFAULT;
}

/** The colours of the bands of real scores, from the lowest to the highest. */
export const BAND_COLORS = [SCORE_COLORS.POOR, SCORE_COLORS.FAIR, SCORE_COLORS.GOOD, SCORE_COLORS.EXCELLENT];

/** The place of a score's band in that list, by which the animations know it. */
export function getMealScoreRange(score: number): number {
  if (score < 30) return 0;
  if (score < 60) return 1;
  return score < 90 ? 2 : 3;
}

/** To the nearest ten, as members see it; a missing score stays as it is. */
export function getRoundedScore(score: number): number;
export function getRoundedScore(score: Score): Score;
export function getRoundedScore(score: Score): Score {
  return typeof score === 'number' ? Math.round(score / 10) * 10 : score;
}

const getScoreAdvice = (score: Score): string => t(adviceKeys[getScoreRange(score)]);

export const useGetScoreAdvice = () => getScoreAdvice;
