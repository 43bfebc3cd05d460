import type { CommunityPost, PostSort } from './types';

/** Shows a post of a list as it is by now: in its place, or first where the newest activity is and it was answered. */
export function renewPostIn(pages: CommunityPost[][], post: CommunityPost, sort: PostSort) {
  const isIt = ({ id }: CommunityPost) => id === post.id;
  const index = pages.findIndex((page) => page.some(isIt));
  const formerActivity = pages[index]?.find(isIt)?.latest_activity_at ?? '';
  // One that had moved while the list was read stands on two pages.
  for (const page of pages) {
    const place = page.findIndex(isIt);
    if (place >= 0) page[place] = post;
  }
  const isAnswered = (post.latest_activity_at ?? '') > formerActivity;
  if (index >= 0 && isAnswered && sort === 'LATEST_ACTIVITY_FIRST') moveToTop(pages, index, post);
}

/** The posts above it move down by one. Each page stays as long as it was: a shorter one would look like the last. */
function moveToTop(pages: CommunityPost[][], index: number, post: CommunityPost) {
  pages[index]!.splice(
    pages[index]!.findIndex(({ id }) => id === post.id),
    1,
  );
  for (let below = index; below > 0; below -= 1) pages[below]!.unshift(pages[below - 1]!.pop()!);
  pages[0]!.unshift(post);
}
