import { z } from 'zod';

import { settings } from '../../kept/settings.ts';
import { instant } from '../../times.ts';
import { createSwitch } from '../switch.ts';

export const versionSwitch = createSwitch({
  fields: { min_native_version: z.string().optional(), min_update_date: instant.optional() },
  examples: ['/dev?min_native_version=9.0.0'],
  apply({ min_native_version, min_update_date }, { database }) {
    if (min_native_version) settings(database).save({ id: 'min-native-version', value: min_native_version });
    if (min_update_date) settings(database).save({ id: 'min-update-date', value: min_update_date });
  },
});
