import type { StoreVersion } from '~/platform/app-store';

import type { Answer } from '../answers.ts';
import { settings } from '../kept/settings.ts';
import { createService, type Everyone } from '../request.ts';

/**
 * Replaces the app store. It always offers the oldest version that may still run, so that an outdated app can
 * be updated.
 */
export const appStore = createService<Everyone>();

appStore.get('/version', (c): Answer<StoreVersion> => {
  const minimum = settings(c.var.database).get('min-native-version')?.value ?? '1.0.0';
  return c.json({ version: minimum.replace(/-.*/, '') });
});
