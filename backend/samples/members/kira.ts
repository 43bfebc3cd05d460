import type { Sample } from '../sample-members.ts';

export const kira: Sample = {
  username: 'kira',
  firstName: 'Kira',
  about: 'paid, waits for her test kit',
  role: 'PREMIUM',
  studyDay: 0,
  events: ['ONBOARDING_VIDEO'],
  study: { type: 'PRODUCT1_P3', cohort: 'LL' },
  membership: { plan: 'FOUR_MONTHS' },
};
