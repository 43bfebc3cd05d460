import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context } from 'hono';

import type { Everyone } from '../request.ts';

/** Pictures of foods, and of the dishes that a newcomer can try the app with. */
export const pictures = new Hono<Everyone>();

const cached = (_path: string, c: Context) => c.header('Cache-Control', 'public, max-age=86400');

pictures.get(
  '/:folder{food|pre-defined-meals}/:file{[\\w-]+\\.(webp|jpeg)}',
  serveStatic({
    root: 'assets/images',
    rewriteRequestPath: (path) => path.split('/').slice(-2).join('/'),
    onFound: cached,
  }),
);
// Three dishes come with the app.
pictures.get(
  '/pre-defined-meals/:file{[\\w-]+\\.jpeg}',
  serveStatic({
    root: 'assets/images/freemium-onboarding',
    rewriteRequestPath: (path) => `pre-defined-meal-${path.split('/').at(-1)}`,
    onFound: cached,
  }),
);
