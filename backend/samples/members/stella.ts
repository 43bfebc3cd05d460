import type { Sample } from '../sample-members.ts';

export const stella: Sample = {
  username: 'stella',
  firstName: 'Stella',
  about: 'staff',
  role: 'STAFF',
  studyDay: 40,
  daysWithMeals: 7,
  membership: { plan: 'MONTHLY' },
};
