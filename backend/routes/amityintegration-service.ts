import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import { mutedChannels } from '../data/muted-channels.ts';
import { createService, readBody } from '../request.ts';

/** Lets members into the hosted chat. */
export const chatIntegrationService = createService();

chatIntegrationService.get('/public/user/profile', (c) => {
  const { role, hasAccess } = c.var.member;
  const mayChat = hasAccess && (role === 'PREMIUM' || role === 'STAFF');
  return c.json({
    status: mayChat ? 'ALLOCATED' : 'UNAVAILABLE',
    type: role === 'STAFF' ? 'COACH' : 'CUSTOMER',
  });
});

chatIntegrationService.get('/public/auth/token', (c) => c.json({ auth_token: randomUUID() }));

const channel = '/public/channel/:channelId/notifications';
const muteId = (username: string, channelId: string) => `${username}-${channelId}`;

chatIntegrationService.get(channel, (c) => {
  const muted = mutedChannels(c.var.database).get(muteId(c.var.member.id, c.req.param('channelId')));
  return c.json({ enabled: !muted });
});

chatIntegrationService.put(channel, async (c) => {
  const { enabled } = await readBody(c, z.object({ enabled: z.boolean() }));
  const { database, member } = c.var;
  const id = muteId(member.id, c.req.param('channelId'));
  if (enabled) mutedChannels(database).remove({ id });
  else mutedChannels(database).save({ id, username: member.id });
  return c.json({});
});
