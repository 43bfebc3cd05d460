import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, ScrollView } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { standsAmongPages } from '../../base/stands-among-pages';
import { slideToPage } from '../../motion/slide-to-page';

interface PagerPage {
  /** For `hidePageIds`, and for the caller itself. */
  pageId?: string;
  /** Run in place of turning the page. */
  overrideNextPage?: () => void;
  overridePreviousPage?: () => void;
}

interface Options<Page> {
  pages: Page[];
  hidePageIds?: string[];
  initialIndex?: number;
  /** Called with the first page, too. */
  onPageChanged?: (page: Page) => void;
  /** The way to the next page. */
  axis: 'x' | 'y';
  pageLength: number;
}

/** Which page of a story is in view, told by how far its scroller has been moved, and how to turn to the others. */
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
  // Pages can be hidden while the story is read.
  const currentIndex = Math.max(0, Math.min(nearestIndex, lastIndex));
  const currentPage = visiblePages[currentIndex];

  const scroller = useRef<ScrollView>(null);
  const scrollTo = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ [axis]: index * pageLength, animated });
  const stayOnPage = useEffectEvent(() => scrollTo(currentIndex, false));
  useLayoutEffect(() => stayOnPage(), [pageLength]);

  // Pages may be written anew at each draw: what counts is which of them is shown.
  const shownPage = currentPage && (currentPage.pageId ?? currentIndex);
  const tellPage = useEffectEvent(() => currentPage && onPageChanged?.(currentPage));
  useEffect(() => void tellPage(), [shownPage]);

  // While a page slides away, a phone still takes presses on it.
  const restIndex = useRef(initialIndex);
  const followScroll = useCallback(
    ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
      if (!standsAmongPages(layoutMeasurement[axis === 'x' ? 'width' : 'height'], pageLength)) return;
      const place = contentOffset[axis] / pageLength;
      const nearest = Math.round(place);
      if (Math.abs(place - nearest) < 0.05) restIndex.current = nearest;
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
    /** For the controls of a page: they lead to the one after it, however often they are pressed. */
    leavePage: () => {
      const index = Math.min(restIndex.current, lastIndex);
      const { overrideNextPage } = visiblePages[index] ?? {};
      if (overrideNextPage) overrideNextPage();
      else goToPage(index + 1);
    },
    nextPage: currentPage?.overrideNextPage ?? (() => goToPage(currentIndex + 1)),
    previousPage: currentPage?.overridePreviousPage ?? (() => goToPage(currentIndex - 1)),
  };
}
