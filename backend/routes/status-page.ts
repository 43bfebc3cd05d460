import { html } from 'hono/html';

import type { statusPageEndpoints } from '~/services/status-page/endpoints';

import type { AnswerTo } from '../answers.ts';
import { incidents } from '../kept/incidents.ts';
import { page } from '../page.ts';
import { createService, type Everyone } from '../request.ts';

/**
 * Replaces the public page that shows current problems. `kiv` is for production builds, `kiv-beta` for all
 * others.
 */
export const statusPage = createService<Everyone>();

const COMPONENTS = {
  kiv: ['01J7GVV6S0DMQ9Z24T2V4WM29M', '01J7GVV6S0XCTQ36EC1VP9KHFH'],
  'kiv-beta': ['01JKTR9WVN4M619SDWB2FR2WYR', '01JKZHSPG2PTQ0RY60NBAFC3HY'],
};

statusPage.get(
  '/:slug{kiv|kiv-beta}/api/v1/summary',
  (c): AnswerTo<typeof statusPageEndpoints, 'getOngoingIncidents'> => {
    const slug = c.req.param('slug') as keyof typeof COMPONENTS;
    return c.json({
      ongoing_incidents: incidents(c.var.database)
        .all()
        .map(({ id, name, message, updatedAt }) => ({
          id,
          name,
          url: new URL(`/status-page/${slug}`, c.req.url).href,
          last_update_at: updatedAt,
          last_update_message: message,
          affected_components: COMPONENTS[slug].map((component) => ({ id: component })),
        })),
    });
  },
);

statusPage.get('/:slug{kiv|kiv-beta}', (c) => {
  const ongoing = incidents(c.var.database).all();
  return page(
    c,
    'Service status',
    html`${ongoing.map(
      ({ name, message }) =>
        html`<h2>${name}</h2>
          <p>${message}</p>`,
    )}
    ${ongoing.length === 0 && html`<p>Everything works.</p>`}`,
  );
});
