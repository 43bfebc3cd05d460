import type { Sample } from '../sample-members.ts';

export const hanna: Sample = {
  username: 'hanna',
  firstName: 'Hanna',
  about: 'paid, with the results of two gut tests',
  role: 'PREMIUM',
  studyDay: 130,
  retestDay: 40,
  membership: { plan: 'TWELVE_MONTHS' },
};
