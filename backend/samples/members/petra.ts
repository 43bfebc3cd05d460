import type { Sample } from '../sample-members.ts';

export const petra: Sample = {
  username: 'petra',
  firstName: 'Petra',
  about: 'paid, has her test kit and no date for it',
  role: 'PREMIUM',
  studyDay: 0,
  events: ['ONBOARDING_VIDEO', 'BOX_SCANNED'],
  study: { type: 'PRODUCT1_P3', cohort: 'LL' },
  membership: { plan: 'FOUR_MONTHS' },
};
