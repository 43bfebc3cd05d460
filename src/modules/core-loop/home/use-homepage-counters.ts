import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

const WITH_COUNTERS = 'experiment';

/** Whether the home screen counts the meals of the day and the plants of the week, which is under trial. */
export const useHomepageCounters = () =>
  useKameleoonFlag('freemium_homepage_v2', WITH_COUNTERS) === WITH_COUNTERS;
