import { z } from 'zod';

import { flags } from '../../kept/flags.ts';
import { createSwitch } from '../switch.ts';

export const flagSwitch = createSwitch({
  fields: { flag: z.string().optional(), variation: z.string().optional() },
  examples: ['/dev?flag=scoring_diet_score&variation=treatment'],
  apply({ flag, variation }, { database }) {
    if (flag && variation) flags(database).save({ id: flag, variation });
  },
  state: ({ database }) => ({ flags: flags(database).all() }),
});
