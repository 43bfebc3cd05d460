import type { Sample } from '../sample-members.ts';

export const erika: Sample = {
  username: 'erika',
  firstName: 'Erika',
  about: 'paid, collects blood and stool for her retest today',
  role: 'PREMIUM',
  studyDay: 110,
  daysWithMeals: 10,
  retestDay: 4,
  study: { retestKit: 'EFFICACY_GUT_RETEST_KIT' },
  membership: { plan: 'TWELVE_MONTHS' },
};
