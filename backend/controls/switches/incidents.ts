import { z } from 'zod';

import { incidents } from '../../kept/incidents.ts';
import { createSwitch } from '../switch.ts';

export const incidentSwitch = createSwitch({
  fields: { incident: z.string().optional(), message: z.string().default('We are looking into it.') },
  examples: ['/dev?incident=Meals are slow&message=We are on it', '/dev?incident=none'],
  apply({ incident: name, message }, { database, clock }) {
    if (name === 'none') incidents(database).remove({});
    else if (name)
      incidents(database).save({ id: name, name, message, updatedAt: clock.now().toISOString() });
  },
  state: ({ database }) => ({ incidents: incidents(database).all() }),
});
