import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';

import { defineQuestion, option } from './question';

const AgeDemographicQuestionOptionKey = {
  AGE_19_OR_YOUNGER: '19_or_younger',
  AGE_20_29: '20_29',
  AGE_30_39: '30_39',
  AGE_40_49: '40_49',
  AGE_50_59: '50_59',
  AGE_60_69: '60_69',
  AGE_70_AND_OLDER: '70_and_older',
} as const;

export const createAgeDemographicConfig = defineQuestion('ageDemographicQuestionOptionKey', {
  pageName: 'age_question',
  pageTitle: t('app-intro-screen.demographics.age.title'),
  buttonText: t('app-intro-screen.demographics.age.cta'),
  options: [
    option(
      AgeDemographicQuestionOptionKey.AGE_19_OR_YOUNGER,
      t('app-intro-screen.demographics.age.option-1-title'),
    ),
    option(AgeDemographicQuestionOptionKey.AGE_20_29, t('app-intro-screen.demographics.age.option-2-title')),
    option(AgeDemographicQuestionOptionKey.AGE_30_39, t('app-intro-screen.demographics.age.option-3-title')),
    option(AgeDemographicQuestionOptionKey.AGE_40_49, t('app-intro-screen.demographics.age.option-4-title')),
    option(AgeDemographicQuestionOptionKey.AGE_50_59, t('app-intro-screen.demographics.age.option-5-title')),
    option(AgeDemographicQuestionOptionKey.AGE_60_69, t('app-intro-screen.demographics.age.option-6-title')),
    option(
      AgeDemographicQuestionOptionKey.AGE_70_AND_OLDER,
      t('app-intro-screen.demographics.age.option-7-title'),
    ),
  ],
});

const SexDemographicQuestionOptionKey = {
  FEMALE: 'female',
  MALE: 'male',
} as const;

export const createSexDemographicConfig = defineQuestion('sexDemographicQuestionOptionKey', {
  pageName: 'sex_question',
  pageTitle: t('app-intro-screen.demographics.sex.title'),
  buttonText: t('app-intro-screen.demographics.sex.cta'),
  options: [
    option(SexDemographicQuestionOptionKey.FEMALE, t('app-intro-screen.demographics.sex.female')),
    option(SexDemographicQuestionOptionKey.MALE, t('app-intro-screen.demographics.sex.male')),
  ],
});

const HearAboutKivQuestionOptionKey = {
  APP_STORE: 'app_store',
  PODCAST: 'kiv_podcast',
  TEST_KIT: 'bought_test_kit',
  INSTAGRAM_FACEBOOK: 'instagram_facebook',
  FRIENDS_FAMILY: 'friends_family',
  INFLUENCER: 'influencer_celebrity',
  TIKTOK: 'tiktok',
  ONLINE_SEARCH: 'online_search',
  NEWS_ARTICLE: 'news_magazine_article',
  TV_RADIO: 'tv_radio',
  YOUTUBE: 'youtube',
  OTHER_PODCASTS: 'other_podcasts',
  OTHER: 'other',
} as const;

export const createHearAboutKivConfig = defineQuestion('hearAboutKivQuestionOptionKey', {
  pageName: 'hear_about_kiv_question',
  pageTitle: t('app-intro-screen.demographics.referral.title'),
  buttonText: t('app-intro-screen.demographics.referral.cta'),
  options: [
    option(
      HearAboutKivQuestionOptionKey.APP_STORE,
      t('app-intro-screen.demographics.referral.option-1-title'),
    ),
    option(HearAboutKivQuestionOptionKey.PODCAST, t('app-intro-screen.demographics.referral.option-2-title')),
    option(
      HearAboutKivQuestionOptionKey.TEST_KIT,
      t('app-intro-screen.demographics.referral.option-3-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.INSTAGRAM_FACEBOOK,
      t('app-intro-screen.demographics.referral.option-4-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.FRIENDS_FAMILY,
      t('app-intro-screen.demographics.referral.option-5-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.INFLUENCER,
      t('app-intro-screen.demographics.referral.option-6-title'),
    ),
    option(HearAboutKivQuestionOptionKey.TIKTOK, t('app-intro-screen.demographics.referral.option-7-title')),
    option(
      HearAboutKivQuestionOptionKey.ONLINE_SEARCH,
      t('app-intro-screen.demographics.referral.option-8-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.NEWS_ARTICLE,
      t('app-intro-screen.demographics.referral.option-9-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.TV_RADIO,
      t('app-intro-screen.demographics.referral.option-10-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.YOUTUBE,
      t('app-intro-screen.demographics.referral.option-11-title'),
    ),
    option(
      HearAboutKivQuestionOptionKey.OTHER_PODCASTS,
      t('app-intro-screen.demographics.referral.option-12-title'),
    ),
    option(HearAboutKivQuestionOptionKey.OTHER, t('app-intro-screen.demographics.referral.option-13-title')),
  ],
});
