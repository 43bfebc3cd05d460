import { useEffect, useEffectEvent, useState } from 'react';

import { useSecondChance } from 'design-system/base/second-chance';

import { isRefused } from '~/services/base/fetch-error';

export interface Page<Item> {
  items: readonly Item[];
  isLast: boolean;
}

interface Options<Item> {
  /** Tells one search from another: answers to any but the current one are dropped. */
  search: string;
  /** From page 0. Raises when the page can't be had. */
  fetchPage: (page: number) => Promise<Page<Item>>;
  /** Whether there is anything to ask for. */
  isOn?: boolean;
  /** Milliseconds without a change before a page is asked for. */
  pause?: number;
  /** Hears of each failure, which ends the paging of its search until it is tried again. */
  onFailure?: (error: unknown) => void;
}

interface Found<Item> {
  search: string;
  items: readonly Item[];
  pages: number;
  isComplete: boolean;
  error?: unknown;
}

/** What a search finds, page by page. Its result reads as that of an endpoint's hook. */
export function usePages<Item extends { id: string }>({
  search,
  fetchPage,
  isOn = true,
  pause = 0,
  onFailure,
}: Options<Item>) {
  const nothing: Found<Item> = { search, items: [], pages: 0, isComplete: false };
  const [lastFound, setFound] = useState(nothing);
  const [lastSearch, setLastSearch] = useState(search);
  if (search !== lastSearch) {
    setLastSearch(search);
    // Whoever comes back to a search that failed tries it again.
    if (lastFound.error) setFound(nothing);
  }
  const found = lastFound.search === search ? lastFound : nothing;
  const [lastWanted, setWanted] = useState({ search, pages: 1 });
  const wantedPages = lastWanted.search === search ? lastWanted.pages : 1;
  const [attempt, setAttempt] = useState(0);

  const isLoading = isOn && !found.isComplete && found.pages < wantedPages;
  const page = found.pages;

  const fetchWanted = useEffectEvent(() => fetchPage(page));
  const show = useEffectEvent(({ items, isLast }: Page<Item>) => {
    // Pages overlap when there is more to find meanwhile.
    const known = new Set(found.items.map(({ id }) => id));
    const fresh = items.filter(({ id }) => !known.has(id));
    setFound({ search, items: [...found.items, ...fresh], pages: page + 1, isComplete: isLast });
  });
  const fail = useEffectEvent((error: unknown) => {
    setFound({ ...found, isComplete: true, error });
    onFailure?.(error);
  });

  useEffect(() => {
    if (!isLoading) return;
    let isOver = false;
    const ask = async () => {
      try {
        const answer = await fetchWanted();
        if (!isOver) show(answer);
      } catch (error) {
        if (!isOver) fail(error);
      }
    };
    const timer = setTimeout(ask, pause);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isLoading, search, page, pause, attempt]);

  const isKnown = found.pages > 0;
  const refetch = () => {
    const pages = Math.min(found.pages, wantedPages - 1);
    setFound({ ...found, pages, isComplete: false, error: undefined });
    setAttempt((tried) => tried + 1);
  };
  useSecondChance(found.error !== undefined && !isRefused(found.error), refetch);
  return {
    currentData: isKnown ? found.items : undefined,
    isUninitialized: !isOn,
    isFetching: isLoading,
    /** Of the first page. What couldn't be had after it is told by a `NextPage` at the foot of the list. */
    error: isKnown ? undefined : found.error,
    nextPageError: isKnown ? found.error : undefined,
    hasFetchedAll: found.isComplete,
    /** Asks again for the page that failed, that doesn't come, or that came without anything. */
    refetch,
    fetchNextPage() {
      if (isOn && !isLoading && !found.isComplete) setWanted({ search, pages: page + 1 });
    },
  };
}
