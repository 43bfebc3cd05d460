import type { Sample } from '../sample-members.ts';

export const oona: Sample = {
  username: 'oona',
  firstName: 'Oona',
  about: 'paid today, has seen nothing yet',
  role: 'PREMIUM',
  studyDay: 0,
  events: [],
  study: { type: 'PRODUCT1_P3', cohort: 'LL' },
  membership: { plan: 'FOUR_MONTHS' },
};
