import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, ScrollView } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { matchesPageLength } from '../../base/matches-page-length';
import { slideToPage } from '../../motion/slide-to-page';

interface PagerPage {
  /** Used by `hidePageIds`, and by callers to recognise the page. */
  pageId?: string;
  /** Called instead of turning the page. Swipes ignore it. */
  overrideNextPage?: () => void;
  overridePreviousPage?: () => void;
}

interface Options<Page> {
  pages: Page[];
  hidePageIds?: string[];
  initialIndex?: number;
  /** Called with the first page, too. */
  onPageChanged?: (page: Page) => void;
  /** Direction in which the pages scroll. */
  axis: 'x' | 'y';
  pageLength: number;
}

/**
 * Returns the current page of a story, and functions to turn to others. The scroll offset decides which page
 * is the current one.
 */
export function useStoryPager<Page extends PagerPage>({
  pages,
  hidePageIds = [],
  initialIndex = 0,
  onPageChanged,
  axis,
  pageLength,
}: Options<Page>) {
  const visiblePages = pages.filter(({ pageId }) => !pageId || !hidePageIds.includes(pageId));
  const lastIndex = visiblePages.length - 1;

  const [nearestIndex, setNearestIndex] = useState(initialIndex);
  // If pages are hidden while the story is open, the index may be too high.
  const currentIndex = Math.max(0, Math.min(nearestIndex, lastIndex));
  const currentPage = visiblePages[currentIndex];

  const scroller = useRef<ScrollView>(null);
  const scrollTo = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ [axis]: index * pageLength, animated });
  const stayOnPage = useEffectEvent(() => scrollTo(currentIndex, false));
  useLayoutEffect(() => stayOnPage(), [pageLength]);

  // Callers may create the pages anew in each render. The page has only changed if its id or index has.
  const shownPage = currentPage && (currentPage.pageId ?? currentIndex);
  const tellPage = useEffectEvent(() => currentPage && onPageChanged?.(currentPage));
  useEffect(() => void tellPage(), [shownPage]);

  // Index of the last page that was fully in view. On phones, members can still press the buttons of a page
  // while it slides away.
  const lastAlignedIndex = useRef(initialIndex);
  const followScroll = useCallback(
    ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
      if (!matchesPageLength(layoutMeasurement[axis === 'x' ? 'width' : 'height'], pageLength)) return;
      const place = contentOffset[axis] / pageLength;
      const nearest = Math.round(place);
      if (Math.abs(place - nearest) < 0.05) lastAlignedIndex.current = nearest;
      setNearestIndex(nearest);
    },
    [axis, pageLength],
  );

  const goToPage = (index: number) => {
    if (!visiblePages[index]) return;
    const isBeside = Math.abs(index - currentIndex) === 1;
    if (isBeside && scroller.current && !prefersReducedMotion()) {
      slideToPage(scroller.current, { [axis]: index * pageLength });
    } else scrollTo(index, !prefersReducedMotion());
  };

  return {
    visiblePages,
    currentPage,
    currentIndex,
    lastIndex,
    scroller,
    followScroll,
    goToPage,
    /** For buttons on a page. Turns to the page after it, even if the button is pressed several times. */
    goToPageAfterThis: () => {
      const index = Math.min(lastAlignedIndex.current, lastIndex);
      const { overrideNextPage } = visiblePages[index] ?? {};
      if (overrideNextPage) overrideNextPage();
      else goToPage(index + 1);
    },
    nextPage: currentPage?.overrideNextPage ?? (() => goToPage(currentIndex + 1)),
    previousPage: currentPage?.overridePreviousPage ?? (() => goToPage(currentIndex - 1)),
  };
}
