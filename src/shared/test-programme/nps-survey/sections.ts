import type { NpsType } from '~/store/slices/nps';
import '~/translations/en/microbiome-retest';
import '~/translations/en/nps-survey';

export interface NpsAnswers {
  nps?: number;
  satisfaction?: number;
  suggestions?: string;
}

type Section = 'satisfaction' | 'nps' | 'gut_retest_test_xp' | 'free_text';

export const scaleQuestions = {
  satisfaction: {
    title: 'nps-survey.satisfied-question',
    minLabel: 'nps-survey.satisfied-min',
    maxLabel: 'nps-survey.satisfied-max',
    answer: 'satisfaction',
  },
  nps: {
    title: 'nps-survey.recommend-question',
    minLabel: 'nps-survey.recommend-min',
    maxLabel: 'nps-survey.recommend-max',
    answer: 'nps',
  },
  gut_retest_test_xp: {
    title: 'microbiome-retest.survey.post-test',
    minLabel: 'nps-survey.recommend-min',
    maxLabel: 'nps-survey.recommend-max',
    answer: 'nps',
  },
} as const;

const LOWEST_HAPPY_SCORE = 9;

/**
 * Returns the questions of a survey, in their order. Some surveys also ask members who gave less than 9
 * points what to change.
 */
export function npsSections(type: NpsType, score?: number): Section[] {
  if (type === 'PostTestNps') return ['satisfaction'];
  if (type === 'PostGutRetestNps') return ['gut_retest_test_xp'];
  return score !== undefined && score < LOWEST_HAPPY_SCORE ? ['nps', 'free_text'] : ['nps'];
}
