import type { CommunityPost, PostSort } from './types';

/** Shows a post of a list as it is by now: in its place, or first where the newest activity is and it was answered. */
export function renewPostIn(pages: CommunityPost[][], post: CommunityPost, sort: PostSort) {
  const page = pages.find((posts) => posts.some(({ id }) => id === post.id));
  const place = page?.findIndex(({ id }) => id === post.id) ?? -1;
  const former = page?.[place];
  if (!page || !former) return;
  page[place] = post;
  const isAnswered = (post.latest_activity_at ?? '') > (former.latest_activity_at ?? '');
  // `joinPages` lists it once. Taken away here, its page would look like the last one.
  if (isAnswered && sort === 'LATEST_ACTIVITY_FIRST') pages[0]?.unshift(post);
}
