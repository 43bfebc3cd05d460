import type { MinUpdateData } from '~/shared/app-updates/app-updates';

import type { Answer } from '../answers.ts';
import { settings } from '../kept/settings.ts';
import { createService, type Everyone } from '../request.ts';

/** The oldest version and the oldest update of the app that may still run. */
export const minVersions = createService<Everyone>();

minVersions.get('/', (c): Answer<MinUpdateData> =>
  c.json({
    minNativeVersion: settings(c.var.database).get('min-native-version')?.value ?? '1.0.0',
    minUpdateDate: settings(c.var.database).get('min-update-date')?.value ?? '2026-01-01T00:00:00.000Z',
  }),
);
