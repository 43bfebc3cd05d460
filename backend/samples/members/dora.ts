import type { Sample } from '../sample-members.ts';

export const dora: Sample = {
  username: 'dora',
  firstName: 'Dora',
  about: 'paid, logs her usual diet',
  role: 'PREMIUM',
  studyDay: 4,
  daysWithMeals: 2,
  study: { setMealType: 'ONE_DAY_COOKIES' },
  membership: { plan: 'FOUR_MONTHS' },
};
