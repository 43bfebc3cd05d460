import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

/** Whether newcomers are asked for their age, sex and how they heard of the app. */
export const useEnableFreemiumOnboardingDemographicsPages = () =>
  useKameleoonFlag('freemium_onboarding_demographics_pages', 'disabled') === 'enabled';
