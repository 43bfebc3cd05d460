import type { Context } from 'hono';
import { z } from 'zod';

import type { participantEndpoints } from '~/services/social-gateway/participant-endpoints';

import type { AnswerTo } from '../../answers.ts';
import { communitySettings } from '../../kept/community.ts';
import { rolesOf } from '../../records/community.ts';
import { createService, readBody, type MembersOnly } from '../../request.ts';
import { instant } from '../../times.ts';

/** The member's role, consent and notification setting in the community. */
export const participantRoutes = createService();

const readSettings = (c: Context<MembersOnly>) => {
  const { id } = c.var.member;
  return communitySettings(c.var.database).get(id) ?? { id, username: id };
};

participantRoutes.get(
  '/public/users/notifications-status',
  (c): AnswerTo<typeof participantEndpoints, 'getNotificationsStatus'> =>
    c.json({ notifications_enabled: !readSettings(c).hasMutedNotifications }),
);

participantRoutes.put(
  '/public/users/notifications-status',
  async (c): Promise<AnswerTo<typeof participantEndpoints, 'updateNotificationsStatus'>> => {
    const { notifications_enabled } = await readBody(c, z.object({ notifications_enabled: z.boolean() }));
    communitySettings(c.var.database).save({
      ...readSettings(c),
      hasMutedNotifications: !notifications_enabled,
    });
    return c.json({ notifications_enabled });
  },
);

participantRoutes.get('/public/users/roles', (c): AnswerTo<typeof participantEndpoints, 'getUserRoles'> =>
  c.json({ roles: rolesOf(c.var.member) }),
);

participantRoutes.get(
  '/public/user-consent',
  (c): AnswerTo<typeof participantEndpoints, 'getUserConsent'> => {
    const { consent } = readSettings(c);
    return c.json({ consented: consent?.consented ?? null, responded_at: consent?.respondedAt ?? null });
  },
);

participantRoutes.post(
  '/public/user-consent',
  async (c): Promise<AnswerTo<typeof participantEndpoints, 'postUserConsent'>> => {
    const { consented, responded_at: respondedAt } = await readBody(
      c,
      z.object({ consented: z.boolean(), responded_at: instant }),
    );
    communitySettings(c.var.database).save({ ...readSettings(c), consent: { consented, respondedAt } });
    return c.json({ consented, responded_at: respondedAt });
  },
);
