import type { Context } from 'hono';

import {
  clubMemberships,
  clubs,
  communityItems,
  type CommunityClub,
  type CommunityItem,
} from '../../data/community.ts';
import { pictureAddress } from '../../records/picture.ts';
import { createService, found, type MembersOnly } from '../../request.ts';

export const clubRoutes = createService();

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
      const joined = clubMemberships(c.var.database).all({ clubId: club.id });
      return {
        id: club.id,
        display_name: club.name,
        description: club.about,
        image_url: clubPicture(c, club),
        hero_image_url: clubPicture(c, club),
        theme_colour: club.colour,
        number_of_members: joined.length,
        has_joined: joined.some(({ username }) => username === c.var.member.id),
      };
    }),
  ),
);

export const postsOf = (c: Context<MembersOnly>, clubId: string): CommunityItem[] =>
  communityItems(c.var.database)
    .all({ clubId })
    .filter(({ parentId }) => parentId === undefined);

clubRoutes.get('/public/users/groups', (c) => {
  const { database, member } = c.var;
  const joined = clubMemberships(database).all({ username: member.id });
  return c.json(
    joined.map(({ clubId }) => {
      const club = findClub(clubId);
      const newest = postsOf(c, clubId).sort((one, other) =>
        other.publishedAt.localeCompare(one.publishedAt),
      )[0];
      return {
        id: club.id,
        display_name: club.name,
        image_url: clubPicture(c, club),
        post: newest ? { text_content: newest.text, published_at: newest.publishedAt } : null,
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
