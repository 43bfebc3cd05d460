import type { Context } from 'hono';

import type { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';

import type { AnswerTo } from '../../answers.ts';
import { clubMemberships, clubs, communityItems, type CommunityClub } from '../../kept/community.ts';
import { variationsOf } from '../../kept/flags.ts';
import { excerptOf } from '../../records/community.ts';
import { pictureAddress } from '../../records/picture.ts';
import { found } from '../../refusals.ts';
import { createService, type MembersOnly } from '../../request.ts';

export const clubRoutes = createService();

const NEWEST = { by: 'publishedAt', isNewestFirst: true, limit: 1 } as const;

export const clubPicture = (c: Context, { picture }: CommunityClub) =>
  pictureAddress(c, `food/${picture}.webp`);

/**
 * The flag and variation that open each restricted club. The app checks the same flags. Staff can enter all
 * clubs.
 */
const FLAGS_OF_RESTRICTED_CLUBS: Partial<Record<string, { flag: string; variation: string }>> = {
  internal_kiv_testing: { flag: 'community_show_internal_clubs', variation: 'treatment' },
  internal_gut_health_program: { flag: 'community_show_internal_clubs', variation: 'treatment' },
  study_2024_efficacy_group1: { flag: 'community_clubs_study_2024_efficacy_group1', variation: 'enabled' },
  study_2024_efficacy_group2: { flag: 'community_clubs_study_2024_efficacy_group2', variation: 'enabled' },
};

/** The clubs that the member may enter. */
export function clubsOpenTo({ database, member }: MembersOnly['Variables']): readonly CommunityClub[] {
  if (member.role === 'STAFF') return clubs;
  const flags = variationsOf(database);
  return clubs.filter(({ id }) => {
    const opened = FLAGS_OF_RESTRICTED_CLUBS[id];
    return !opened || flags[opened.flag]?.variation === opened.variation;
  });
}

export const findClub = (c: Context<MembersOnly>, id: string) =>
  found(
    clubsOpenTo(c.var).find((club) => club.id === id),
    'group',
  );

clubRoutes.get('/public/groups', (c): AnswerTo<typeof socialGatewayEndpoints, 'getGroups'> =>
  c.json(
    clubsOpenTo(c.var).map((club) => {
      return {
        id: club.id,
        display_name: club.name,
        description: club.about,
        image_url: clubPicture(c, club),
        hero_image_url: pictureAddress(c, `clubs/${club.picture}.webp`),
        theme_colour: club.colour,
        number_of_members: clubMemberships(c.var.database).count({ clubId: club.id }),
        has_joined: clubMemberships(c.var.database).get(`${c.var.member.id}-${club.id}`) !== undefined,
      };
    }),
  ),
);

clubRoutes.get('/public/users/groups', (c): AnswerTo<typeof socialGatewayEndpoints, 'getGroupsJoined'> => {
  const { database, member } = c.var;
  const open = clubsOpenTo(c.var);
  const joined = clubMemberships(database).all({ username: member.id });
  return c.json(
    joined.flatMap(({ clubId }) => {
      const club = open.find(({ id }) => id === clubId);
      if (!club) return [];
      const [newest] = communityItems(database).all({ postClubId: clubId }, NEWEST);
      return {
        id: club.id,
        display_name: club.name,
        image_url: clubPicture(c, club),
        post:
          newest && !newest.isFlagged
            ? { text_content: excerptOf(newest), published_at: newest.publishedAt }
            : null,
      };
    }),
  );
});

clubRoutes.post('/public/groups/:id/join', (c): AnswerTo<typeof socialGatewayEndpoints, 'followGroup'> => {
  const { id: clubId } = findClub(c, c.req.param('id'));
  const username = c.var.member.id;
  clubMemberships(c.var.database).save({ id: `${username}-${clubId}`, username, clubId });
  return c.json({});
});

clubRoutes.post('/public/groups/:id/leave', (c): AnswerTo<typeof socialGatewayEndpoints, 'leaveGroup'> => {
  const { id: clubId } = findClub(c, c.req.param('id'));
  clubMemberships(c.var.database).remove({ id: `${c.var.member.id}-${clubId}` });
  return c.json({});
});
