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

/** Any form of the online form service. Its last page is the only one whose address says that it was answered. */
website.get('/typeform/to/:form', (c) =>
  page(
    c,
    'How are we doing?',
    html`<form action="/website/form-answered">
      <label>What do you like? <input name="liked" /></label>
      <label>What should be better? <input name="missed" /></label>
      <button>Send</button>
    </form>`,
  ),
);
website.get('/form-answered', (c) => page(c, 'Thank you!', html`<p>Your answers have arrived.</p>`));

website.get('/*', (c) =>
  page(c, 'Website', html`<p>${new URL(c.req.url).pathname.replace('/website', '') || '/'}</p>`),
);
