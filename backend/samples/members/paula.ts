import type { Sample } from '../sample-members.ts';

export const paula: Sample = {
  username: 'paula',
  firstName: 'Paula',
  about: 'paid, before the results',
  role: 'PREMIUM',
  studyDay: 3,
  study: { type: 'PRODUCT1_P3', cohort: 'LL' },
  membership: { plan: 'FOUR_MONTHS' },
};
