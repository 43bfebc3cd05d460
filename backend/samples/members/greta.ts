import type { Sample } from '../sample-members.ts';

export const greta: Sample = {
  username: 'greta',
  firstName: 'Greta',
  about: 'paid, in a retest of her gut',
  role: 'PREMIUM',
  studyDay: 110,
  daysWithMeals: 10,
  retestDay: 2,
  membership: { plan: 'TWELVE_MONTHS' },
};
