import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';

import { createService, type Everyone } from '../request.ts';

/** Pictures of foods, recipes, clubs, lessons and example dishes. */
export const pictures = createService<Everyone>();

const cached = (_path: string, c: Context) => c.header('Cache-Control', 'public, max-age=86400');

pictures.on(
  'GET',
  '/:folder{food|recipes|clubs|lessons|pre-defined-meals}/:file{[\\w-]+\\.(webp|jpeg)}',
  serveStatic({
    root: 'assets/images',
    rewriteRequestPath: (path) => path.split('/').slice(-2).join('/'),
    onFound: cached,
  }),
);
// The app itself contains three of the example dishes, so their pictures are in another folder.
pictures.on(
  'GET',
  '/pre-defined-meals/:file{[\\w-]+\\.jpeg}',
  serveStatic({
    root: 'assets/images/freemium-onboarding',
    rewriteRequestPath: (path) => `pre-defined-meal-${path.split('/').at(-1)}`,
    onFound: cached,
  }),
);
