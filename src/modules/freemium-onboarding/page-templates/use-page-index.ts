import { useEffect, useRef, useState } from 'react';

/** Stores the index of the current page. If the number of pages drops, it stays within the remaining ones. */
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
    /** Opens the page after `page`. Does nothing if the member has left `page` in the meantime. */
    goToPageAfter: (page: number) => {
      if (page === shownIndex.current) setIndex(page + 1);
    },
  };
}

export type PageIndex = ReturnType<typeof usePageIndex>;
