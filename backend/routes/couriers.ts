import { html } from 'hono/html';

import type { ParcelReference } from '~/modules/kit-onboarding/tracking/courier';

import type { Answer } from '../answers.ts';
import { page } from '../page.ts';
import { createService, type Everyone } from '../request.ts';

/** Replaces the public tracking pages of the couriers who deliver the test kits. */
export const couriers = createService<Everyone>();

couriers.get('/dpd/v1/reference', (c): Answer<ParcelReference> => {
  const reference = c.req.query('referenceNumber');
  return c.json({ data: reference ? [{ parcelCode: `${reference}*20001` }] : [] });
});

const parcelPage = (parcel: string | undefined) => html`<p>${parcel} is on its way.</p>`;

couriers.get('/dpd/parcels/:code', (c) => page(c, 'Your DPD parcel', parcelPage(c.req.param('code'))));
couriers.get('/ups/track', (c) => page(c, 'Your UPS parcel', parcelPage(c.req.query('tracknum'))));
