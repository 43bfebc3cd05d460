import type { Sample } from '../sample-members.ts';

export const ulla: Sample = {
  username: 'ulla',
  firstName: 'Ulla',
  about: 'paid, the day before the test, in the US',
  role: 'PREMIUM',
  studyDay: -1,
  study: { type: 'PRODUCT1_P3', cohort: 'LL', country: 'US', sensor: 'LIBRE_14_DAY', bloodTests: ['DBS'] },
  membership: { plan: 'FOUR_MONTHS' },
};
