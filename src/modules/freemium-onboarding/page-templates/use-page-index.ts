import { useEffect, useRef, useState } from 'react';

/** Which page of a pager is shown. There may be fewer pages from one moment to the next. */
export function usePageIndex(pageCount: number) {
  const [index, setIndex] = useState(0);
  const currentIndex = Math.min(index, pageCount - 1);
  const shownIndex = useRef(currentIndex);
  useEffect(() => {
    shownIndex.current = currentIndex;
  });

  return {
    currentIndex,
    goBack: () => setIndex(currentIndex - 1),
    /** Does nothing when the work of a page ends after the member has left that page. */
    leadOnFrom: (page: number) => {
      if (page === shownIndex.current) setIndex(page + 1);
    },
  };
}

export type PageIndex = ReturnType<typeof usePageIndex>;
