import { Hono } from 'hono';
import { html } from 'hono/html';

import { articles } from '../data/articles.ts';
import { page } from '../page.ts';
import { found, type Everyone } from '../request.ts';

/** Stands for the public website, which the app opens in a browser. All but the articles say which page would be there. */
export const website = new Hono<Everyone>();

website.get('/learn/app/:slug', (c) => {
  const article = articles.find(({ slug }) => slug === c.req.param('slug'));
  const { title, paragraphs } = found(article, 'article');
  return page(c, title, html`${paragraphs.map((text) => html`<p>${text}</p>`)}`);
});

website.get('/*', (c) =>
  page(c, 'Website', html`<p>${new URL(c.req.url).pathname.replace('/website', '') || '/'}</p>`),
);
