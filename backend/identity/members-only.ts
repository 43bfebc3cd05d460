import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';

import type { Account } from '../kept/accounts.ts';
import { members } from '../kept/members.ts';
import { ownBody } from '../kept/own-body.ts';
import { found, refuse } from '../refusals.ts';
import type { Everyone, MembersOnly } from '../request.ts';
import { accountOfToken } from './sessions.ts';

/** Who sent the request, by the token in its header. */
export function accountOfRequest(c: Pick<Context<Everyone>, 'req' | 'var'>): Account {
  const token = /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? '';
  return accountOfToken(c.var.database, c.var.clock, 'identity', token) ?? refuse(401, 'Sign in first.');
}

/** Lets members alone pass, each to their own data; staff may name another member to act for. */
export const membersOnly = createMiddleware<MembersOnly>(async (c, next) => {
  let account = accountOfRequest(c);
  if (c.req.method !== 'GET') {
    await c.req.arrayBuffer().catch(() => refuse(400, 'The body was cut off.'));
    // Whoever deletes their account while a photo is on its way leaves nothing behind.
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
