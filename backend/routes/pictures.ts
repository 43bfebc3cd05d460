import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { Everyone } from '../request.ts';

/** Pictures of foods, and of the dishes that a newcomer can try the app with. */
export const pictures = new Hono<Everyone>();

pictures.get(
  '/:folder{food|pre-defined-meals}/:file{[\\w-]+\\.(webp|jpeg)}',
  serveStatic({
    root: 'assets/images',
    rewriteRequestPath: (path) => path.split('/').slice(-2).join('/'),
    onFound: (_path, c) => c.header('Cache-Control', 'public, max-age=86400'),
  }),
);
