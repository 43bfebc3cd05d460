import { z } from 'zod';

import type { participantEndpoints } from '~/services/social-gateway/participant-endpoints';

import type { AnswerTo } from '../../answers.ts';
import { answerMarks, communityItems } from '../../kept/community.ts';
import { transaction } from '../../kept/database.ts';
import { members } from '../../kept/members.ts';
import { excerptOf } from '../../records/community.ts';
import { createService, readBody } from '../../request.ts';
import { clubPicture, clubsOpenTo } from './clubs.ts';

export const notificationRoutes = createService();

const MOST_ANSWERS = 100;

/** Returns the newest answers of others to the member's posts and comments. */
notificationRoutes.get(
  '/public/notifications',
  (c): AnswerTo<typeof participantEndpoints, 'getNotifications'> => {
    const { database, member } = c.var;
    const span = { by: 'publishedAt', isNewestFirst: true, limit: MOST_ANSWERS } as const;
    const answers = communityItems(database).all({ answeredUsername: member.id }, span);
    const open = clubsOpenTo(c.var);
    return c.json(
      answers.flatMap((answer) => {
        const club = open.find(({ id }) => id === answer.clubId);
        if (!club) return [];
        const mark = answerMarks(database).get(`${member.id}-${answer.id}`);
        let post = answer;
        while (post.parentId)
          post = communityItems(database).get(post.parentId) ?? { ...post, parentId: undefined };
        return {
          id: answer.id,
          title: `${members(database).get(answer.username)?.firstName ?? 'A member'} replied to you`,
          description: answer.isFlagged ? '' : excerptOf(answer),
          group_display_name: club.name,
          group_image: clubPicture(c, club),
          parent_id: post.id,
          notification_type: 'COMMENT',
          published_at: answer.publishedAt,
          is_seen: mark?.isSeen ?? false,
          is_read: mark?.isRead ?? false,
        };
      }),
    );
  },
);

notificationRoutes.post(
  '/public/notifications/:mark{seen|read}',
  async (c): Promise<AnswerTo<typeof participantEndpoints, 'markNotificationsAsSeen'>> => {
    const answerIds = await readBody(c, z.array(z.string().max(200)).max(1000));
    const { database, member } = c.var;
    const change = c.req.param('mark') === 'seen' ? { isSeen: true } : { isRead: true };
    transaction(database, () => {
      for (const answerId of answerIds) {
        const id = `${member.id}-${answerId}`;
        answerMarks(database).save({ ...answerMarks(database).get(id), id, username: member.id, ...change });
      }
    });
    return c.json({});
  },
);
