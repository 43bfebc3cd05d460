import { z } from 'zod';

import { settings } from '../../kept/settings.ts';
import { createSwitch } from '../switch.ts';

export const rewardSwitch = createSwitch({
  fields: { tried_meal_starts_streak: z.enum(['true', 'false']).optional() },
  examples: ['/dev?tried_meal_starts_streak=true'],
  apply({ tried_meal_starts_streak: value }, { database }) {
    if (value) settings(database).save({ id: 'tried-meal-starts-streak', value });
  },
});
