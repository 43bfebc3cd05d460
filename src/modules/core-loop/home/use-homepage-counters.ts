import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

const WITH_COUNTERS = 'experiment';

/** Whether the home screen shows the counters for meals and plants. This is an experiment. */
export const useHomepageCounters = () =>
  useKameleoonFlag('freemium_homepage_v2', WITH_COUNTERS) === WITH_COUNTERS;
