export interface CommunityGroup {
  id: string;
  display_name: string;
  description?: string;
  image_url?: string;
  hero_image_url?: string;
  theme_colour?: string;
  number_of_members: number;
  has_joined: boolean;
}

export interface JoinedCommunityGroup {
  id: string;
  display_name: string;
  image_url?: string;
  /** The newest post of the group. */
  post?: { text_content: string; published_at: string } | null;
}

export interface Upvote {
  type: string;
  count: number;
  user_upvoted: boolean;
}

/** The upvotes of an item, by type. */
export type Upvotes = Record<string, Upvote>;

/** A post, a comment on it, or a reply to a comment. */
export interface CommunityPost {
  id: string;
  group_id: string;
  /** Id of the post or comment that it answers. Empty for posts. */
  parent_id?: string | null;
  author: { display_name: string; /** Only sent to coaches. */ username?: string | null; roles: string[] };
  user_is_author: boolean;
  /** "ACTIVE", unless a coach has taken it down. */
  status: string;
  text_content: string;
  image_url?: string | null;
  recipe?: { id: string; country?: string } | null;
  published_at: string;
  latest_activity_at?: string | null;
  modified_at?: string | null;
  edited?: boolean;
  total_replies_count: number;
  upvotes: Upvotes;
  replies: CommunityPost[];
}

export interface CommunityNotification {
  id: string;
  title: string;
  description: string;
  group_display_name: string;
  group_image?: string;
  /** Id of the post that the notification opens. */
  parent_id: string;
  notification_type: string;
  published_at: string;
  is_seen: boolean;
  is_read: boolean;
}

export interface UserConsent {
  consented?: boolean | null;
  /** Missing until the member has answered. */
  responded_at?: string | null;
}

export type PostSort = 'LATEST_PUBLISHED_FIRST' | 'LATEST_ACTIVITY_FIRST' | 'EARLIEST_PUBLISHED_FIRST';

/** A picture on this device. */
export interface ImageFile {
  uri: string;
  name: string;
  /** For example "image/jpeg". */
  type: string;
}

interface PostContent {
  text_content: string;
  file?: ImageFile;
  recipe?: { id: string; country?: string };
}

export type NewPost = { group_id: string } & PostContent;
export type NewComment = { /** The post or comment that it answers. */ post_id: string } & PostContent;
export type PostChange = PostContent & { delete_existing_image: boolean };
