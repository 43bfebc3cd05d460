/** Whether a browser answers a swipe down on this element by scrolling. */
export function isInScroller(target: unknown): boolean {
  if (!(target instanceof HTMLElement)) return false;
  const canScroll =
    target.scrollHeight > target.clientHeight && /auto|scroll/.test(getComputedStyle(target).overflowY);
  return canScroll || isInScroller(target.parentElement);
}
