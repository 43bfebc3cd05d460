import type { Sample } from '../sample-members.ts';

export const bella: Sample = {
  username: 'bella',
  firstName: 'Bella',
  about: 'paid, on the test day, with a research blood test, without a country',
  role: 'PREMIUM',
  studyDay: 1,
  study: {
    type: 'PRODUCT1_P3',
    cohort: 'LL',
    country: undefined,
    sensor: 'LIBRE_3',
    bloodTests: ['NIGHTINGALE', 'TASSO'],
  },
  membership: { plan: 'FOUR_MONTHS' },
};
