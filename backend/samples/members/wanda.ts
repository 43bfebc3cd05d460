import type { Sample } from '../sample-members.ts';

export const wanda: Sample = {
  username: 'wanda',
  firstName: 'Wanda',
  about: 'paid, waits for a support group',
  role: 'PREMIUM',
  studyDay: 3,
  study: { type: 'PRODUCT1_P3', cohort: 'LL' },
  membership: { plan: 'FOUR_MONTHS' },
};
