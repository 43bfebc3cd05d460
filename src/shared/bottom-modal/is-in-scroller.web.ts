/**
 * Whether this element, or one that contains it, can scroll. If so, browsers scroll when the member swipes
 * down.
 */
export function isInScroller(target: unknown): boolean {
  if (!(target instanceof HTMLElement)) return false;
  const canScroll =
    target.scrollHeight > target.clientHeight && /auto|scroll/.test(getComputedStyle(target).overflowY);
  return canScroll || isInScroller(target.parentElement);
}
