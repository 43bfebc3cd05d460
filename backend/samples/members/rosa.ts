import type { Sample } from '../sample-members.ts';

export const rosa: Sample = {
  username: 'rosa',
  firstName: 'Rosa',
  about: 'paid, with results',
  role: 'PREMIUM',
  studyDay: 40,
  daysWithMeals: 28,
  membership: { plan: 'TWELVE_MONTHS' },
  program: 'foundations-3-8',
};
