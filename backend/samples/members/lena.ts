import type { Sample } from '../sample-members.ts';

export const lena: Sample = {
  username: 'lena',
  firstName: 'Lena',
  about: 'paid, takes her sensor off today',
  role: 'PREMIUM',
  studyDay: 15,
  daysWithMeals: 13,
  study: { type: 'PRODUCT1_P3', cohort: 'UJ' },
  membership: { plan: 'FOUR_MONTHS' },
};
