import type { Sample } from '../sample-members.ts';

export const tessa: Sample = {
  username: 'tessa',
  firstName: 'Tessa',
  about: 'paid, on the test day',
  role: 'PREMIUM',
  studyDay: 1,
  study: { type: 'PRODUCT1_P3', cohort: 'LL', setMealType: 'ONE_DAY_MUFFINS', sensor: 'LIBRE_3' },
  membership: { plan: 'FOUR_MONTHS' },
};
