import type { Sample } from '../sample-members.ts';

export const ines: Sample = {
  username: 'ines',
  firstName: 'Ines',
  about: 'paid, with results, invited to her first programme',
  role: 'PREMIUM',
  studyDay: 40,
  daysWithMeals: 5,
  membership: { plan: 'TWELVE_MONTHS' },
  program: 'foundations-3-8',
  programState: 'invited',
};
