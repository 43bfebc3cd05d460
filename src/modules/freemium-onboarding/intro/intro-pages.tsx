import { DSImage } from 'design-system';
import { StyleSheet } from 'react-native';

import type { AppDispatch } from '~/store/store';
import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';

import type { ConsentTemplateProps } from '../consent/ConsentTemplate';
import {
  characterPage,
  imagePage,
  picturePage,
  questionPage,
  type PageDescription,
} from '../page-templates/page-description';
import {
  createAgeDemographicConfig,
  createHearAboutKivConfig,
  createSexDemographicConfig,
} from '../questions/demographics';
import { createHealthGoalsConfig, healthGoalResponesMap } from '../questions/health-goal';
import { servedPictures } from '../served-pictures';
import { ReviewsCarousel } from './ReviewsCarousel';
import type { IntroAnswers } from './use-intro-answers';

export const createIntroQuestions = (dispatch: AppDispatch) => ({
  age: createAgeDemographicConfig(dispatch),
  sex: createSexDemographicConfig(dispatch),
  hearAboutKiv: createHearAboutKivConfig(dispatch),
  healthGoal: createHealthGoalsConfig(dispatch),
});

interface Intro {
  questions: ReturnType<typeof createIntroQuestions>;
  answers: IntroAnswers;
  consents: Pick<ConsentTemplateProps, 'consents' | 'onChangeConsents'>;
  hasDemographics: boolean;
  onFinish: () => void;
}

/** Returns the pages that newcomers see before their first meal. */
export const buildIntroPages = (intro: Intro): PageDescription[] => [
  imagePage(
    'nutrition_science_study',
    <DSImage source={servedPictures.SCIENCE_LOGOS} resizeMode="contain" style={styles.scienceLogos} />,
    { text: t('onboarding-treatment-screen.intro-text-1'), hasOverlayHeader: true },
  ),
  imagePage('life_changing_results_testimonials', <ReviewsCarousel />, {
    text: t('onboarding-treatment-screen.intro-text-2'),
    hasOverlayHeader: true,
  }),
  characterPage('hello_from_bug', servedPictures.LUMO_TREATMENT_1, {
    text: t('onboarding-treatment-screen.intro-text-3'),
  }),
  characterPage('friendly_gut_bacteria', servedPictures.LUMO_TREATMENT_2, {
    text: t('onboarding-treatment-screen.intro-text-4'),
  }),
  characterPage('trillions_of_bacteria', servedPictures.LUMO_TREATMENT_3, {
    text: t('onboarding-treatment-screen.intro-text-5'),
  }),
  characterPage('what_you_eat_feeds_me', servedPictures.LUMO_TREATMENT_2, {
    text: t('onboarding-treatment-screen.intro-text-6'),
  }),
  { template: 'CONSENT_TEMPLATE', pageName: 'data_consent', hasOverlayHeader: true, ...intro.consents },
  ...(intro.hasDemographics ? buildDemographicsPages(intro) : []),
  questionPage(intro.questions.healthGoal, intro.answers.healthGoal),
  characterPage('goal_starts_with_mindful_eating', servedPictures.LUMO_TREATMENT_3, {
    text: t('onboarding-treatment-screen.intro-text-7', {
      value: healthGoalResponesMap[intro.answers.healthGoal ?? ''],
    }),
  }),
  picturePage('step_1_snap_a_photo', servedPictures.STEP_1, {
    subtext: t('onboarding-treatment-screen.intro-text-8-subtext'),
    text: t('onboarding-treatment-screen.intro-text-8'),
  }),
  picturePage('step_2_discover_whats_in_food', servedPictures.STEP_2, {
    subtext: t('onboarding-treatment-screen.intro-text-9-subtext'),
    text: t('onboarding-treatment-screen.intro-text-9'),
  }),
  picturePage('step_3_guide_with_simple_changes', servedPictures.STEP_3, {
    subtext: t('onboarding-treatment-screen.intro-text-10-subtext'),
    text: t('onboarding-treatment-screen.intro-text-10'),
    onPress: intro.onFinish,
  }),
];

const buildDemographicsPages = ({ questions, answers }: Intro): PageDescription[] => [
  questionPage(questions.age, answers.age, 'age_demographic_question'),
  questionPage(questions.sex, answers.sex, 'biological_sex_demographic_question'),
  questionPage(questions.hearAboutKiv, answers.hearAboutKiv, 'how_did_you_hear_about_us_question'),
];

const styles = StyleSheet.create({ scienceLogos: { aspectRatio: 351 / 289, width: '90%' } });
