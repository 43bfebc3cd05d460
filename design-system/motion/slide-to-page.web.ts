import type { ScrollView } from 'react-native';

import { PAGE_TURN_DURATION } from './timings';

/** In milliseconds. Skips the slow beginning of the slide, so that members see it move at once. */
const SKIPPED_MS = 50;

/**
 * Slides to the next or previous page. The browser's own smooth scrolling shows no movement in its first
 * frames, and reports the new position late.
 */
export function slideToPage(pages: ScrollView, place: { x?: number; y?: number }) {
  const frame = pages.getScrollableNode() as HTMLElement;
  const content = frame.firstElementChild!;
  const { scrollLeft, scrollTop } = frame;
  // Otherwise, the browser would scroll along with the sliding pages.
  frame.style.scrollSnapType = 'none';
  pages.scrollTo({ ...place, animated: false });
  const way = `${frame.scrollLeft - scrollLeft}px ${frame.scrollTop - scrollTop}px`;
  const slide = content.animate(
    { translate: [way, '0px 0px'] },
    { duration: PAGE_TURN_DURATION + SKIPPED_MS, easing: 'ease-in-out', composite: 'add' },
  );
  slide.currentTime = SKIPPED_MS;
  slide.onfinish = () => {
    if (content.getAnimations().length === 0) frame.style.scrollSnapType = '';
  };
}
