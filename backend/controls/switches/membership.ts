import { z } from 'zod';

import { members } from '../../kept/members.ts';
import { todayOf } from '../../kept/member-days.ts';
import { memberships, ownStanding } from '../../kept/memberships.ts';
import { createSwitch } from '../switch.ts';

export const membershipSwitch = createSwitch({
  fields: {
    payment: z.enum(['regular', 'free_trial', 'unpaid']).optional(),
    access: z.enum(['true', 'false']).optional(),
  },
  examples: ['/dev?member=rosa&payment=unpaid', '/dev?member=lars&access=true'],
  apply({ payment, access }, { database, clock, findMember }) {
    if (payment) {
      const change = { payment: payment === 'regular' ? undefined : payment };
      // After a free trial, members pay monthly.
      const plan = payment === 'free_trial' && { plan: 'MONTHLY' as const };
      memberships(database).update(findMember().id, { ...change, ...plan });
    }
    if (!access) return;
    const member = findMember();
    members(database).update(member.id, { hasAccess: access === 'true' });
    if (access === 'false') return;
    // If the plan has ended, the member gets access by renewing it, and pays from today on.
    const own = { database, clock, member, isActedFor: false };
    const standing = ownStanding(own);
    const renewal = standing?.status === 'ended' && { on: todayOf(own), paidBefore: standing.paidOn };
    memberships(database).update(member.id, { cancelledOn: undefined, ...(renewal && { renewal }) });
  },
});
