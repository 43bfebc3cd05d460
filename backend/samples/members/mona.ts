import type { Sample } from '../sample-members.ts';

export const mona: Sample = {
  username: 'mona',
  firstName: 'Mona',
  about: 'paid, her first results have just come',
  role: 'PREMIUM',
  studyDay: 16,
  daysWithMeals: 5,
  membership: { plan: 'TWELVE_MONTHS' },
};
