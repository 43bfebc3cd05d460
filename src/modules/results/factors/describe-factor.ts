import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { getRoundedScore } from '~/utils/quantities';

import type { PlaybackModule } from '../shared/factor-impact';
import { describeSleep } from '../shared/use-you-told-us-sleep';
import { getBloodFactorPages, bloodFatFactorPages, bloodSugarFactorPages } from './blood-factors';
import {
  canDo,
  FACTORS,
  betterOrWorse,
  toCaseInSentence,
  means,
  nameOf,
  say,
  science,
  told,
  type FactorPage,
  type MemberFacts,
  type Pages,
  type Result,
} from './factor-words';
import { gutFactorPages } from './gut-factors';

/** Returns the texts about a factor of this result, for this member. Empty if there is no page for it. */
export const describeFactor = (factor: string, result: PlaybackModule, facts: MemberFacts): FactorPage =>
  pages[result][factor]?.(facts) ?? {};

const ofEachResult = (result: Result): Pages => ({
  age: ({ age }) => ({
    ...(age >= 0 && { 'you-told-us': t(`${FACTORS}.age.text-you-told-us`, { age }) }),
    ...(result === 'gut-health'
      ? say(`age.${result}`, science, canDo)
      : say(`age.${result}`, science, means)),
  }),
  sleep({ assessment }) {
    const { goodSleep, youToldUsSleepText } = describeSleep(assessment.avg_sleep_time_min);
    const sleep = goodSleep === undefined ? 'missing' : goodSleep ? 'good' : 'bad';
    return {
      'you-told-us': youToldUsSleepText,
      ...(result === 'gut-health'
        ? say(`sleep.${sleep}.${result}`, science, canDo)
        : say(`sleep.${sleep}.${result}`, science, means, canDo)),
      edit: { screen: 'EditSleepInfo', editMode: sleep === 'missing' ? 'add' : 'edit' },
    };
  },
  'diet-quality'({ dietScore }) {
    const band = calculateFeedbackType(dietScore);
    if (band === 'none') return say(`diet-quality.no-data.${result}`, science, canDo);
    const feedback = toCaseInSentence(t(`${FACTORS}.diet-quality.${band}`), result);
    return {
      'your-results-show': t(`${FACTORS}.diet-quality.text-your-results-show`, {
        score: getRoundedScore(dietScore),
        feedback,
      }),
      ...say(`diet-quality.${betterOrWorse[band]}.${result}`, means, canDo),
    };
  },
  bmi: () => say(`bmi.${result}`, science, means, canDo),
  'activity-level'({ assessment }) {
    const level = nameOf(assessment.activity_level, { OPTIMAL: 'optimal', MODERATE: 'moderate', LOW: 'low' });
    const screen = 'EditExerciseInfo';
    if (level) {
      return {
        ...say(`activity-level.${level}`, told),
        ...say(`activity-level.${level}.${result}`, science, means, canDo),
        edit: { screen, editMode: 'edit' },
      };
    }
    return {
      ...say('activity-level.missing', told),
      ...(result === 'gut-health'
        ? say(`activity-level.missing.${result}`, science, canDo)
        : say(`activity-level.missing.${result}`, science, means, canDo)),
      edit: { screen, editMode: 'add' },
    };
  },
  'stress-level'({ assessment }) {
    const level = nameOf(assessment.stress_level, { LOW: 'low', MODERATE: 'moderate', HIGH: 'high' });
    const answer = level && say(`stress-level.${level}`, told);
    if (level === 'low') {
      return { ...answer, ...say(`stress-level.${level}.${result}`, science, means) };
    }
    const place = `stress-level.${level ?? 'missing'}` as const;
    return {
      ...answer,
      ...(result === 'gut-health'
        ? say(`${place}.${result}`, science, canDo)
        : say(`${place}.${result}`, science, means, canDo)),
    };
  },
  'smoking-status'({ assessment }) {
    const status = nameOf(assessment.smoking_status, {
      NEVER: 'never',
      FORMER: 'not-currently',
      CURRENT: 'currently',
    });
    return {
      ...(status && say(`smoking-status.${status}`, told)),
      ...say(`smoking-status.${status ?? 'missing'}.${result}`, science, means),
    };
  },
});

const pages: Record<PlaybackModule, Pages> = {
  bloodSugar: {
    ...ofEachResult('blood-sugar'),
    ...getBloodFactorPages('blood-sugar'),
    ...bloodSugarFactorPages,
  },
  bloodFat: { ...ofEachResult('blood-fat'), ...getBloodFactorPages('blood-fat'), ...bloodFatFactorPages },
  microbiome: { ...ofEachResult('gut-health'), ...gutFactorPages },
};
