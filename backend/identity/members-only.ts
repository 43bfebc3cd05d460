import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';

import type { Account } from '../kept/accounts.ts';
import { members } from '../kept/members.ts';
import { ownBody } from '../kept/own-body.ts';
import { found, refuse } from '../refusals.ts';
import type { Everyone, MembersOnly } from '../request.ts';
import { accountOfToken } from './sessions.ts';

/**
 * Returns the account that the request's token belongs to. Refuses the request if there is no valid token.
 */
export function accountOfRequest(c: Pick<Context<Everyone>, 'req' | 'var'>): Account {
  const token = /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? '';
  return accountOfToken(c.var.database, c.var.clock, 'identity', token) ?? refuse(401, 'Sign in first.');
}

/** Only lets members in, each to their own data. Staff can name another member in `for_username`. */
export const membersOnly = createMiddleware<MembersOnly>(async (c, next) => {
  let account = accountOfRequest(c);
  if (c.req.method !== 'GET') {
    await c.req.arrayBuffer().catch(() => refuse(400, 'The body was cut off.'));
    // The member may have deleted the account while the body was arriving. Without this check, the data would
    // be saved.
    account = accountOfRequest(c);
  }
  const { username = '' } = account;
  const signedIn = members(c.var.database).get(username) ?? refuse(403, 'This account has no member yet.');
  const wanted = c.req.query('for_username') || signedIn.id;
  if (wanted !== signedIn.id && signedIn.role !== 'STAFF')
    refuse(403, 'Only staff can act for another member.');
  c.set('member', found(members(c.var.database).get(wanted), 'member'));
  c.set('isActedFor', wanted !== signedIn.id);
  c.set('body', ownBody(c.var));
  await next();
});
