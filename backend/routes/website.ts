import { Hono } from 'hono';
import { html } from 'hono/html';

import { page } from '../page.ts';
import type { Everyone } from '../request.ts';

/** Stands for the public website, which the app opens in a browser: it says which page would be there. */
export const website = new Hono<Everyone>();

website.get('/*', (c) =>
  page(c, 'Website', html`<p>${new URL(c.req.url).pathname.replace('/website', '') || '/'}</p>`),
);
