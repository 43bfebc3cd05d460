import type { Sample } from '../sample-members.ts';

export const olga: Sample = {
  username: 'olga',
  firstName: 'Olga',
  about: 'paid, in the US, got the kit to retest her gut and blood',
  role: 'PREMIUM',
  studyDay: 110,
  daysWithMeals: 3,
  study: { country: 'US', retestKit: 'EFFICACY_GUT_RETEST_KIT' },
  membership: { plan: 'TWELVE_MONTHS' },
};
