import type { CommunityPost, PostSort } from './types';

/**
 * Updates a post in a list. If it has a new answer and the list is sorted by activity, moves it to the top.
 */
export function renewPostIn(pages: CommunityPost[][], post: CommunityPost, sort: PostSort) {
  const isIt = ({ id }: CommunityPost) => id === post.id;
  const index = pages.findIndex((page) => page.some(isIt));
  const formerActivity = pages[index]?.find(isIt)?.latest_activity_at ?? '';
  // A post that moved while the list was loading can be on two pages.
  for (const page of pages) {
    const place = page.findIndex(isIt);
    if (place >= 0) page[place] = post;
  }
  const isAnswered = (post.latest_activity_at ?? '') > formerActivity;
  if (index >= 0 && isAnswered && sort === 'LATEST_ACTIVITY_FIRST') moveToTop(pages, index, post);
}

/**
 * Moves a post to the top, and the posts above it down by one. Each page keeps its length, because a shorter
 * one would count as the last.
 */
function moveToTop(pages: CommunityPost[][], index: number, post: CommunityPost) {
  pages[index]!.splice(
    pages[index]!.findIndex(({ id }) => id === post.id),
    1,
  );
  for (let below = index; below > 0; below -= 1) pages[below]!.unshift(pages[below - 1]!.pop()!);
  pages[0]!.unshift(post);
}
