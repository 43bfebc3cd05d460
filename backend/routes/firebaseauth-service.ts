import { Hono } from 'hono';
import { z } from 'zod';

import { accountOfRequest } from '../identity/members-only.ts';
import { accounts, saveWithMember } from '../kept/accounts.ts';
import { forgetMember } from '../kept/forget-member.ts';
import { found, refuse } from '../refusals.ts';
import { readBody, readQuery, type Everyone } from '../request.ts';

/** Who has an account, and who is a member: the only service that is asked before there is a member. */
export const accountService = new Hono<Everyone>();

accountService.get('/public/user/check', (c) => {
  const { email } = readQuery(c, z.object({ email: z.string() }));
  found(accounts(c.var.database).first({ email: email.toLowerCase() }), 'account');
  return c.json({});
});

accountService.post('/public/member/anon', (c) => {
  const { username } = saveWithMember(c.var.database, c.var.clock, accountOfRequest(c));
  return c.json({ username });
});

accountService.post('/public/user/me/gdpr/delete', async (c) => {
  const account = accountOfRequest(c);
  const { email } = await readBody(
    c,
    z.object({ email: z.string(), country_code: z.string(), is_test: z.boolean() }),
  );
  if (email.toLowerCase() !== account.email || !account.username) {
    return refuse(403, 'Only the member can delete the account.');
  }
  forgetMember(c.var.database, account.username);
  return c.json({});
});
