import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';

import { createService, type Everyone } from '../request.ts';

/** Pictures of foods, and of the dishes that a newcomer can try the app with. */
export const pictures = createService<Everyone>();

const cached = (_path: string, c: Context) => c.header('Cache-Control', 'public, max-age=86400');

pictures.on(
  'GET',
  '/:folder{food|recipes|clubs|pre-defined-meals}/:file{[\\w-]+\\.(webp|jpeg)}',
  serveStatic({
    root: 'assets/images',
    rewriteRequestPath: (path) => path.split('/').slice(-2).join('/'),
    onFound: cached,
  }),
);
// Three dishes come with the app.
pictures.on(
  'GET',
  '/pre-defined-meals/:file{[\\w-]+\\.jpeg}',
  serveStatic({
    root: 'assets/images/freemium-onboarding',
    rewriteRequestPath: (path) => `pre-defined-meal-${path.split('/').at(-1)}`,
    onFound: cached,
  }),
);
