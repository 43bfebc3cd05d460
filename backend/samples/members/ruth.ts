import type { Sample } from '../sample-members.ts';

export const ruth: Sample = {
  username: 'ruth',
  firstName: 'Ruth',
  about: 'paid, without a country, got the kit to retest her blood',
  role: 'PREMIUM',
  studyDay: 110,
  daysWithMeals: 3,
  study: { country: undefined, retestKit: 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY' },
  membership: { plan: 'TWELVE_MONTHS' },
};
