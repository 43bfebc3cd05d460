import type { StoreVersion } from '~/platform/app-store';

import type { Answer } from '../answers.ts';
import { settings } from '../kept/settings.ts';
import { createService, type Everyone } from '../request.ts';

/** Stands for the store, which always has a version that may still run. */
export const appStore = createService<Everyone>();

appStore.get('/version', (c): Answer<StoreVersion> => {
  const minimum = settings(c.var.database).get('min-native-version')?.value ?? '1.0.0';
  return c.json({ version: minimum.replace(/-.*/, '') });
});
