import { z } from 'zod';

import { members } from '../../kept/members.ts';
import { memberships } from '../../kept/memberships.ts';
import { createSwitch } from '../switch.ts';

export const membershipSwitch = createSwitch({
  fields: {
    payment: z.enum(['regular', 'free_trial', 'unpaid']).optional(),
    access: z.enum(['true', 'false']).optional(),
  },
  examples: ['/dev?member=rosa&payment=unpaid', '/dev?member=lars&access=true'],
  apply({ payment, access }, { database, findMember }) {
    if (payment) {
      const change = { payment: payment === 'regular' ? undefined : payment };
      memberships(database).update(findMember().id, change);
    }
    if (!access) return;
    const { id } = findMember();
    members(database).update(id, { hasAccess: access === 'true' });
    // Whoever has ended their plan comes back by renewing it.
    if (access === 'true') memberships(database).update(id, { cancelledOn: undefined });
  },
});
