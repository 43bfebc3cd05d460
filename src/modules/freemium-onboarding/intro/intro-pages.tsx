import { DSImage } from 'design-system';
import { StyleSheet } from 'react-native';

import type { AppDispatch } from '~/store/store';
import { t } from '~/translations/i18n';

import type { ConsentTemplateProps } from '../consent/ConsentTemplate';
import {
  characterPage,
  imagePage,
  questionPage,
  type PageDescription,
} from '../page-templates/page-description';
import { PagePicture } from '../page-templates/PagePicture';
import {
  createAgeDemographicConfig,
  createHealthGoalsConfig,
  createHearAboutKivConfig,
  createSexDemographicConfig,
  healthGoalResponesMap,
} from '../questions/intro-questions';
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

/** The story that a newcomer is told before the first meal. */
export const buildIntroPages = (intro: Intro): PageDescription[] => [
  imagePage(
    'nutrition_science_study',
    t('onboarding-treatment-screen.intro-text-1'),
    <DSImage source={servedPictures.SCIENCE_LOGOS} resizeMode="contain" style={styles.scienceLogos} />,
    { hasOverlayHeader: true },
  ),
  imagePage(
    'life_changing_results_testimonials',
    t('onboarding-treatment-screen.intro-text-2'),
    <ReviewsCarousel />,
    { hasOverlayHeader: true },
  ),
  characterPage(
    'hello_from_bug',
    t('onboarding-treatment-screen.intro-text-3'),
    servedPictures.LUMO_TREATMENT_1,
  ),
  characterPage(
    'friendly_gut_bacteria',
    t('onboarding-treatment-screen.intro-text-4'),
    servedPictures.LUMO_TREATMENT_2,
  ),
  characterPage(
    'trillions_of_bacteria',
    t('onboarding-treatment-screen.intro-text-5'),
    servedPictures.LUMO_TREATMENT_3,
  ),
  characterPage(
    'what_you_eat_feeds_me',
    t('onboarding-treatment-screen.intro-text-6'),
    servedPictures.LUMO_TREATMENT_2,
  ),
  { template: 'CONSENT_TEMPLATE', pageName: 'data_consent', hasOverlayHeader: true, ...intro.consents },
  ...(intro.hasDemographics ? buildDemographicsPages(intro) : []),
  questionPage(intro.questions.healthGoal, intro.answers.healthGoal),
  characterPage(
    'goal_starts_with_mindful_eating',
    t('onboarding-treatment-screen.intro-text-7', {
      value: healthGoalResponesMap[intro.answers.healthGoal ?? ''],
    }),
    servedPictures.LUMO_TREATMENT_3,
  ),
  imagePage(
    'step_1_snap_a_photo',
    t('onboarding-treatment-screen.intro-text-8'),
    <PagePicture source={servedPictures.STEP_1} />,
    { subtext: t('onboarding-treatment-screen.intro-text-8-subtext') },
  ),
  imagePage(
    'step_2_discover_whats_in_food',
    t('onboarding-treatment-screen.intro-text-9'),
    <PagePicture source={servedPictures.STEP_2} />,
    { subtext: t('onboarding-treatment-screen.intro-text-9-subtext') },
  ),
  imagePage(
    'step_3_guide_with_simple_changes',
    t('onboarding-treatment-screen.intro-text-10'),
    <PagePicture source={servedPictures.STEP_3} />,
    { subtext: t('onboarding-treatment-screen.intro-text-10-subtext'), onPress: intro.onFinish },
  ),
];

const buildDemographicsPages = ({ questions, answers }: Intro): PageDescription[] => [
  questionPage(questions.age, answers.age, 'age_demographic_question'),
  questionPage(questions.sex, answers.sex, 'biological_sex_demographic_question'),
  questionPage(questions.hearAboutKiv, answers.hearAboutKiv, 'how_did_you_hear_about_us_question'),
];

const styles = StyleSheet.create({ scienceLogos: { aspectRatio: 351 / 289, width: '90%' } });
