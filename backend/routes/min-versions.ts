import { Hono } from 'hono';

import { settings } from '../kept/settings.ts';
import type { Everyone } from '../request.ts';

/** The oldest versions of the app that may still run. */
export const minVersions = new Hono<Everyone>();

minVersions.get('/', (c) =>
  c.json({
    minNativeVersion: settings(c.var.database).get('min-native-version')?.value ?? '1.0.0',
    minUpdateDate: settings(c.var.database).get('min-update-date')?.value ?? '2026-01-01T00:00:00.000Z',
  }),
);
