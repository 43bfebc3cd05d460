import type { Sample } from '../sample-members.ts';

export const frank: Sample = {
  username: 'frank',
  firstName: 'Frank',
  about: 'free, with a history',
  role: 'FREE',
  daysWithMeals: 12,
};
