import { Hono } from 'hono';

import { settings } from '../kept/settings.ts';
import type { Everyone } from '../request.ts';

/** Stands for the store, which always has a version that may still run. */
export const appStore = new Hono<Everyone>();

appStore.get('/version', (c) => {
  const minimum = settings(c.var.database).get('min-native-version')?.value ?? '1.0.0';
  return c.json({ version: minimum.replace(/-.*/, '') });
});
