import type { Context } from 'hono';
import { z } from 'zod';

import type { communityChatEndpoints } from '~/services/community-chat/endpoints';

import type { AnswerTo } from '../answers.ts';
import { accountOfRequest } from '../identity/members-only.ts';
import { startChat } from '../identity/sessions.ts';
import { chatChannels, chatMemberships } from '../kept/chat.ts';
import { mayMeetOthers } from '../kept/memberships.ts';
import { mutedChannels } from '../kept/muted-channels.ts';
import { ownResultsDay } from '../kept/testing-cycles.ts';
import { refuse } from '../refusals.ts';
import { createService, readBody, type MembersOnly } from '../request.ts';

/** Gives members access to the chat of their support group. */
export const chatIntegrationService = createService();

/**
 * Returns whether the member can use the chat. `PENDING` means that a paying member still has to get a group.
 * A group is for members who test at the same time. Members who have results, or whose group has ended, get
 * no new one.
 */
function statusOf({ var: own }: Context<MembersOnly>) {
  const { member, database } = own;
  if (!mayMeetOthers(own)) return 'UNAVAILABLE';
  if (member.role === 'STAFF') return 'ALLOCATED';
  const groups = chatMemberships(database).all({ username: member.id });
  if (groups.some(({ channelId }) => !chatChannels(database).get(channelId)?.isDisabled)) return 'ALLOCATED';
  return groups.length > 0 || ownResultsDay(own) ? 'UNAVAILABLE' : 'PENDING';
}

chatIntegrationService.get(
  '/public/user/profile',
  (c): AnswerTo<typeof communityChatEndpoints, 'findProfile'> =>
    c.json({ status: statusOf(c), type: c.var.member.role === 'STAFF' ? 'COACH' : 'CUSTOMER' }),
);

chatIntegrationService.get('/public/auth/token', (c): AnswerTo<typeof communityChatEndpoints, 'getToken'> => {
  const { database, clock, member } = c.var;
  if (statusOf(c) !== 'ALLOCATED') return refuse(403, 'This member has no support group.');
  return c.json({ auth_token: startChat(database, clock, accountOfRequest(c), member) });
});

const channel = '/public/channel/:channelId/notifications';
const muteId = (username: string, channelId: string) => `${username}-${channelId}`;

chatIntegrationService.get(channel, (c): AnswerTo<typeof communityChatEndpoints, 'getNotificationStatus'> => {
  const muted = mutedChannels(c.var.database).get(muteId(c.var.member.id, c.req.param('channelId')));
  return c.json({ enabled: !muted });
});

chatIntegrationService.put(
  channel,
  async (c): Promise<AnswerTo<typeof communityChatEndpoints, 'setNotificationStatus'>> => {
    const { enabled } = await readBody(c, z.object({ enabled: z.boolean() }));
    const { database, member } = c.var;
    const id = muteId(member.id, c.req.param('channelId'));
    if (enabled) mutedChannels(database).remove({ id });
    else mutedChannels(database).save({ id, username: member.id });
    return c.json({});
  },
);
