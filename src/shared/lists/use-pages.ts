import { useEffect, useEffectEvent, useState } from 'react';

import { useSecondChance } from 'design-system/base/second-chance';

import { isRefused } from '~/services/base/fetch-error';

export interface Page<Item> {
  items: readonly Item[];
  isLast: boolean;
}

interface Options<Item> {
  /** Identifies the search. Responses to an earlier search are dropped. */
  search: string;
  /** Pages start at 0. Rejects if the page can't be loaded. */
  fetchPage: (page: number) => Promise<Page<Item>>;
  /** If false, nothing is requested. Default: true. */
  isEnabled?: boolean;
  /** Milliseconds to wait before a request. The wait starts again if the search changes. */
  pause?: number;
  /** Called after each failed request. No further pages are loaded until the request is repeated. */
  onFailure?: (error: unknown) => void;
}

interface Found<Item> {
  search: string;
  items: readonly Item[];
  pages: number;
  isComplete: boolean;
  error?: unknown;
}

/** Loads the results of a search page by page. The result can be used like that of an endpoint's hook. */
export function usePages<Item extends { id: string }>({
  search,
  fetchPage,
  isEnabled = true,
  pause = 0,
  onFailure,
}: Options<Item>) {
  const nothing: Found<Item> = { search, items: [], pages: 0, isComplete: false };
  const [lastFound, setFound] = useState(nothing);
  const [lastSearch, setLastSearch] = useState(search);
  if (search !== lastSearch) {
    setLastSearch(search);
    // If the member returns to a search that failed, it is repeated.
    if (lastFound.error) setFound(nothing);
  }
  const found = lastFound.search === search ? lastFound : nothing;
  const [lastWanted, setWanted] = useState({ search, pages: 1 });
  const wantedPages = lastWanted.search === search ? lastWanted.pages : 1;
  const [attempt, setAttempt] = useState(0);

  const isLoading = isEnabled && !found.isComplete && found.pages < wantedPages;
  const page = found.pages;

  const fetchWanted = useEffectEvent(() => fetchPage(page));
  const show = useEffectEvent(({ items, isLast }: Page<Item>) => {
    // Pages overlap if results are added between two requests.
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
    isUninitialized: !isEnabled,
    isFetching: isLoading,
    /** Error of the first page. Errors of later pages are in `nextPageError`, for `NextPage`. */
    error: isKnown ? undefined : found.error,
    nextPageError: isKnown ? found.error : undefined,
    hasFetchedAll: found.isComplete,
    /** Requests the last page again: after an error, if the response takes too long, or if it was empty. */
    refetch,
    fetchNextPage() {
      if (isEnabled && !isLoading && !found.isComplete) setWanted({ search, pages: page + 1 });
    },
  };
}
