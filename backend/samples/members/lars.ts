import type { Sample } from '../sample-members.ts';

export const lars: Sample = {
  username: 'lars',
  firstName: 'Lars',
  about: 'paid once, access has ended',
  role: 'PREMIUM',
  studyDay: 80,
  hasAccess: false,
  membership: { plan: 'MONTHLY', isCancelled: true },
};
