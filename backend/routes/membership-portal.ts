import type { Context } from 'hono';
import { html } from 'hono/html';

import { readToken, signToken } from '../identity/tokens.ts';
import { timeZoneOfMember } from '../kept/member-days.ts';
import { memberships } from '../kept/memberships.ts';
import { page } from '../page.ts';
import { found, refuse } from '../refusals.ts';
import { createService, type Everyone, type MembersOnly } from '../request.ts';
import { dayOf } from '../rules/days.ts';

/** The web page on which a member ends the renewal of their membership. The app shows it in a web view. */
export const membershipPortal = createService<Everyone>();

/** The app may open the address hours after it received it, and members must always be able to cancel. */
const ONE_DAY_S = 24 * 3600;

export function cancellationAddress(c: Context<MembersOnly>): string {
  const iat = Math.floor(c.var.clock.earliest().getTime() / 1000);
  const claims = { sub: c.var.member.id, iat, exp: iat + ONE_DAY_S };
  return new URL(`/membership-portal/${signToken(c.var.database, 'end-membership', claims)}`, c.req.url).href;
}

function membershipOfToken(c: Context<Everyone, '/:token'>) {
  const claims = readToken(c.var.database, 'end-membership', c.req.param('token'), c.var.clock.earliest());
  if (!claims) return refuse(403, 'This page has expired. Open it again from the app.');
  return found(memberships(c.var.database).get(claims.sub), 'membership');
}

membershipPortal.get('/:token', (c) => {
  const { cancelledOn } = membershipOfToken(c);
  if (cancelledOn) return cancelledPage(c);
  return page(
    c,
    'Cancel your renewal',
    html`<p>You can keep using the app for the time you’ve already paid for.</p>
      <p>
        If you’re paying for your test kit in instalments, you’ll keep paying until it’s paid off, even
        without a membership.
      </p>
      <form method="post"><button>Cancel membership renewal</button></form>`,
  );
});

membershipPortal.post('/:token', (c) => {
  const { database, clock } = c.var;
  const { id, username, cancelledOn } = membershipOfToken(c);
  const today = dayOf(clock.now(), timeZoneOfMember(database, username));
  memberships(database).update(id, { cancelledOn: cancelledOn ?? today });
  return cancelledPage(c);
});

const cancelledPage = (c: Context) =>
  page(c, 'Your membership won’t renew', html`<p>Go back to the app to see when your membership ends.</p>`);
