import type { Sample } from '../sample-members.ts';

export const nina: Sample = {
  username: 'nina',
  firstName: 'Nina',
  about: 'paid, with results, between two programmes',
  role: 'PREMIUM',
  studyDay: 65,
  daysWithMeals: 5,
  membership: { plan: 'TWELVE_MONTHS' },
  program: 'foundations-3-8',
  programState: 'finished',
};
