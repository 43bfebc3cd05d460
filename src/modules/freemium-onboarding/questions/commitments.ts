import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import { servedPictures } from '../served-pictures';
import { choose, type Answer } from './choose';
import { defineQuestion, option } from './question';

const { LUMO_CALM, LUMO_FULL_BODY, LUMO_TREATMENT_2 } = servedPictures;

const MealCommitmentOptionKey = { MOST: 'most_meals', SOME: 'some_meals', ONE: '1_meal' } as const;

const mealOption = (key: keyof typeof MealCommitmentOptionKey, name: 'most' | 'some' | 'one') =>
  option(
    MealCommitmentOptionKey[key],
    t(`onboarding-question.meal-commitment-question.options.${name}.title`),
    {
      subtext: t(`onboarding-question.meal-commitment-question.options.${name}.subtext`),
      celebrationText: t(`onboarding-question.meal-commitment-question.options.${name}.celebration`),
    },
  );

/** Asks how many meals the member will eat mindfully tomorrow. */
export const createMealCommitmentConfig = defineQuestion('mealCommitmentOptionKey', {
  pageName: 'meal_commitment_question',
  pageTitle: t('onboarding-question.meal-commitment-question.title'),
  buttonText: t('onboarding-question.meal-commitment-question.cta'),
  options: [mealOption('MOST', 'most'), mealOption('SOME', 'some'), mealOption('ONE', 'one')],
});

export function getMealCommitmentResponseTitle(answer: Answer) {
  const number = choose(answer, { [MealCommitmentOptionKey.SOME]: 2, [MealCommitmentOptionKey.ONE]: 3 }, 1);
  return t(`onboarding-question.meal-commitment-response.title-${number}`);
}

export function getMealCommitmentLumoImageUrl(answer: Answer) {
  const { SOME, ONE } = MealCommitmentOptionKey;
  return choose(answer, { [SOME]: LUMO_CALM, [ONE]: LUMO_FULL_BODY }, LUMO_TREATMENT_2);
}

const StreakCommitmentOptionKey = {
  THREE_DAYS: '3_days',
  SEVEN_DAYS: '7_days',
  FOURTEEN_DAYS: '14_days',
  TWENTY_ONE_DAYS: '21_days',
} as const;

const streakOption = (
  key: keyof typeof StreakCommitmentOptionKey,
  count: number,
  name: 'three_days' | 'seven_days' | 'fourteen_days' | 'twenty_one_days',
) =>
  option(
    StreakCommitmentOptionKey[key],
    t('freemium-post-core-loop-onboarding.streak-commitment.n-days', { count }),
    {
      subtext: t(`freemium-post-core-loop-onboarding.streak-commitment.subtext.${name}`),
      celebrationText: t(`freemium-post-core-loop-onboarding.streak-commitment.celebration-text.${name}`),
    },
  );

/** Asks how long a streak the member aims for. */
export const createStreakCommitmentConfig = defineQuestion('streakCommitmentOptionKey', {
  pageName: 'streak_commitment',
  pageTitle: t('freemium-post-core-loop-onboarding.streak-commitment.title'),
  buttonText: t('freemium-post-core-loop-onboarding.streak-commitment.cta'),
  defaultCelebrationText: t('freemium-post-core-loop-onboarding.streak-commitment.celebration-text.default'),
  options: [
    streakOption('THREE_DAYS', 3, 'three_days'),
    streakOption('SEVEN_DAYS', 7, 'seven_days'),
    streakOption('FOURTEEN_DAYS', 14, 'fourteen_days'),
    streakOption('TWENTY_ONE_DAYS', 21, 'twenty_one_days'),
  ],
});
