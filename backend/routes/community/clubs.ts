import type { Context } from 'hono';

import { clubMemberships, clubs, communityItems, type CommunityClub } from '../../data/community.ts';
import { pictureAddress } from '../../records/picture.ts';
import { createService, found } from '../../request.ts';

export const clubRoutes = createService();

const NEWEST = { by: 'publishedAt', isNewestFirst: true, limit: 1 } as const;

export const clubPicture = (c: Context, { picture }: CommunityClub) =>
  pictureAddress(c, `food/${picture}.webp`);

export const findClub = (id: string) =>
  found(
    clubs.find((club) => club.id === id),
    'group',
  );

clubRoutes.get('/public/groups', (c) =>
  c.json(
    clubs.map((club) => {
      return {
        id: club.id,
        display_name: club.name,
        description: club.about,
        image_url: clubPicture(c, club),
        hero_image_url: clubPicture(c, club),
        theme_colour: club.colour,
        number_of_members: clubMemberships(c.var.database).count({ clubId: club.id }),
        has_joined: clubMemberships(c.var.database).get(`${c.var.member.id}-${club.id}`) !== undefined,
      };
    }),
  ),
);

clubRoutes.get('/public/users/groups', (c) => {
  const { database, member } = c.var;
  const joined = clubMemberships(database).all({ username: member.id });
  return c.json(
    joined.map(({ clubId }) => {
      const club = findClub(clubId);
      const [newest] = communityItems(database).all({ postClubId: clubId }, NEWEST);
      return {
        id: club.id,
        display_name: club.name,
        image_url: clubPicture(c, club),
        post:
          newest && !newest.isFlagged
            ? { text_content: newest.text, published_at: newest.publishedAt }
            : null,
      };
    }),
  );
});

clubRoutes.post('/public/groups/:id/join', (c) => {
  const { id: clubId } = findClub(c.req.param('id'));
  const username = c.var.member.id;
  clubMemberships(c.var.database).save({ id: `${username}-${clubId}`, username, clubId });
  return c.json({});
});

clubRoutes.post('/public/groups/:id/leave', (c) => {
  const { id: clubId } = findClub(c.req.param('id'));
  clubMemberships(c.var.database).remove({ id: `${c.var.member.id}-${clubId}` });
  return c.json({});
});
