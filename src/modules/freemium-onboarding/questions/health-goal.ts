import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';

import { defineQuestion, option } from './question';

const HealthGoalOptionKey = {
  IMPROVE: 'IMPROVE_HEALTH',
  UNDERSTAND: 'UNDERSTAND_WHATS_IN_FOOD',
  ENERGISE: 'FEEL_ENERGISED',
  GUT_HEALTH: 'SUPPORT_GUT_HEALTH',
} as const;

export const createHealthGoalsConfig = defineQuestion('healthGoalOptionKey', {
  pageName: 'health_goals',
  pageTitle: t('app-intro-screen.goals.title'),
  buttonText: t('onboarding-treatment-screen.continue-cta'),
  options: [
    option(HealthGoalOptionKey.IMPROVE, t('app-intro-screen.goals-v2.improve'), {
      analyticsKey: 'improve_health',
      icon: 'Heart',
    }),
    option(HealthGoalOptionKey.ENERGISE, t('app-intro-screen.goals-v2.energize'), {
      analyticsKey: 'feel_energised',
      icon: 'FaceHappy',
    }),
    option(HealthGoalOptionKey.UNDERSTAND, t('app-intro-screen.goals-v2.discover'), {
      analyticsKey: 'understand_whats_in_food',
      icon: 'MixedDiet',
    }),
    option(HealthGoalOptionKey.GUT_HEALTH, t('app-intro-screen.goals-v2.gut-health'), {
      analyticsKey: 'support_gut_health',
      icon: 'GutPlus',
    }),
  ],
});

/** Words for each goal, which the next page inserts into its text. */
export const healthGoalResponesMap: Readonly<Record<string, string>> = {
  [HealthGoalOptionKey.IMPROVE]: t('app-intro-screen.intro-text-7-improve'),
  [HealthGoalOptionKey.UNDERSTAND]: t('app-intro-screen.intro-text-7-understand'),
  [HealthGoalOptionKey.ENERGISE]: t('app-intro-screen.intro-text-7-energize'),
  [HealthGoalOptionKey.GUT_HEALTH]: t('app-intro-screen.intro-text-7-gut-health'),
};
