import type { ScrollView } from 'react-native';

import { PAGE_TURN_DURATION } from './timings';

/** A slide begins slowly: members see one that is under way. */
const BEGUN_MS = 50;

/** The browser's own smooth scrolling shows nothing in its first frames, and tells late where it leads. */
export function slideToPage(pages: ScrollView, place: { x?: number; y?: number }) {
  const frame = pages.getScrollableNode() as HTMLElement;
  const content = frame.firstElementChild!;
  const { scrollLeft, scrollTop } = frame;
  // Else the browser would follow the pages that slide.
  frame.style.scrollSnapType = 'none';
  pages.scrollTo({ ...place, animated: false });
  const way = `${frame.scrollLeft - scrollLeft}px ${frame.scrollTop - scrollTop}px`;
  const slide = content.animate(
    { translate: [way, '0px 0px'] },
    { duration: PAGE_TURN_DURATION + BEGUN_MS, easing: 'ease-in-out', composite: 'add' },
  );
  slide.currentTime = BEGUN_MS;
  slide.onfinish = () => {
    if (content.getAnimations().length === 0) frame.style.scrollSnapType = '';
  };
}
