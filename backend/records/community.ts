import type { Context } from 'hono';

import type { CommunityPost } from '~/services/social-gateway/types';

import { communityItems, reactions, type CommunityItem } from '../kept/community.ts';
import { members, type Member } from '../kept/members.ts';
import type { MembersOnly } from '../request.ts';
import { photoAddress } from './photo-address.ts';

/** In the community, all staff count as nutrition coaches. */
export const rolesOf = (member?: Member): string[] => (member?.role === 'STAFF' ? ['NUTRITION_COACH'] : []);

const authorRecord = (viewer: Member, author?: Member): CommunityPost['author'] => ({
  display_name: author?.firstName ?? 'A member',
  roles: rolesOf(author),
  // Only staff get the username, to tell members with the same name apart.
  username: viewer.role === 'STAFF' ? author?.id : null,
});

function upvotesRecord(c: Context<MembersOnly>, itemId: string) {
  const given = reactions(c.var.database).all({ itemId });
  const byType = Map.groupBy(given, ({ type }) => type);
  return Object.fromEntries(
    [...byType].map(([type, all]) => [
      type,
      { type, count: all.length, user_upvoted: all.some(({ username }) => username === c.var.member.id) },
    ]),
  );
}

const byTime = (one: CommunityItem, other: CommunityItem) => one.publishedAt.localeCompare(other.publishedAt);

export const answersTo = (c: Context<MembersOnly>, { id }: CommunityItem): CommunityItem[] =>
  communityItems(c.var.database).all({ parentId: id }).sort(byTime);

/**
 * Returns the text for lists and notifications. Without any text, returns what was shared: a photo or a
 * recipe.
 */
export const excerptOf = ({ text, photoId }: CommunityItem): string => text || (photoId ? 'Photo' : 'Recipe');

/** Returns a post or comment with all its replies. */
export function communityItemRecord(c: Context<MembersOnly>, item: CommunityItem): CommunityPost {
  const { database, member } = c.var;
  const { id, username, photoId } = item;
  const replies = answersTo(c, item).map((answer) => communityItemRecord(c, answer));
  const activity = replies.map((reply) => reply.latest_activity_at ?? reply.published_at);
  return {
    id,
    group_id: item.clubId,
    parent_id: item.parentId ?? null,
    author: authorRecord(member, members(database).get(username)),
    user_is_author: username === member.id,
    status: item.isFlagged ? 'FLAGGED_BY_COACH' : 'ACTIVE',
    // If a coach has taken the item down, its content is hidden from everybody.
    text_content: item.isFlagged ? '' : item.text,
    image_url: photoId && !item.isFlagged ? photoAddress(c, photoId) : null,
    recipe: (!item.isFlagged && item.recipe) || null,
    published_at: item.publishedAt,
    latest_activity_at: activity.sort().at(-1) ?? null,
    modified_at: item.modifiedAt ?? null,
    edited: Boolean(item.modifiedAt),
    total_replies_count: replies.reduce((sum, reply) => sum + 1 + reply.total_replies_count, 0),
    upvotes: upvotesRecord(c, id),
    replies,
  };
}
