import { useSecondChance } from 'design-system/base/second-chance';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import { useLazySearchWithEmbeddingsQuery } from '~/services/edibles-search/endpoints';
import type { Edible, EdiblesPage } from '~/services/edibles-search/types';
import type { Query } from '~/shared/lists/Loaded';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import type { RootState } from '~/store/root-reducer';
import { clearFoodSearchTerm, selectFoodSearchTerm } from '~/store/slices/core-loop';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';
import { getUserCountryLocale } from '~/translations/locale';

const PAGE_SIZE = 10;

interface FoundFoods {
  term: string | null;
  /** The last one that came, from 0. */
  page: number;
  foods: Edible[];
  searchId?: string;
}

const nothing: FoundFoods = { term: null, page: 0, foods: [] };

/** Without those that are in the list already: pages overlap when the service finds more meanwhile. */
function append(foods: Edible[], more: Edible[]): Edible[] {
  const known = new Set(foods.map(({ id }) => id));
  return [...foods, ...more.filter(({ id }) => !known.has(id))];
}

/** The foods that match the search term, page by page. */
export function useSearch() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const showError = useLastingErrorMessage();
  const term = useAppSelector(selectFoodSearchTerm);
  const [searchFoods, { isFetching }] = useLazySearchWithEmbeddingsQuery();
  const [found, setFound] = useState(nothing);
  const [failedTerm, setFailedTerm] = useState<string>();
  const { page, foods, searchId } = found.term === term ? found : nothing;

  const request = (search_term: string, wantedPage: number) =>
    searchFoods({
      withScores: true,
      searchRequest: {
        country: getUserCountryLocale(),
        search_term,
        edible_type: 'FOOD',
        page: wantedPage,
        size: PAGE_SIZE,
        source: 'FREEMIUM',
      },
    });

  function show(answeredTerm: string, answeredPage: number, answer?: EdiblesPage) {
    // The member has typed on.
    if (selectFoodSearchTerm(store.getState()) !== answeredTerm) return;
    setFailedTerm(answer ? undefined : answeredTerm);
    showError(answer ? undefined : t('eatables-search.errors.generic'));
    if (!answer) return;
    setFound((before) =>
      answeredPage === 0
        ? { term: answeredTerm, page: 0, foods: answer.edibles, searchId: answer.searchId }
        : { ...before, page: answeredPage, foods: append(before.foods, answer.edibles) },
    );
  }

  const requestFirstPage = useEffectEvent((newTerm: string) => request(newTerm, 0));
  const showFirstPage = useEffectEvent(show);
  const error = term !== null && failedTerm === term ? true : undefined;
  const refetch = () => {
    setFailedTerm(undefined);
    if (term) void request(term, 0).then(({ data }) => show(term, 0, data));
  };
  useSecondChance(error === true, refetch);
  useEffect(() => {
    if (term) void requestFirstPage(term).then(({ data }) => showFirstPage(term, 0, data));
  }, [term]);
  useEffect(() => () => void dispatch(clearFoodSearchTerm()), [dispatch]);

  // Before anything is typed, there is nothing to wait for.
  const isKnown = !term || found.term === term;
  const query: Query<readonly Edible[]> = {
    currentData: isKnown ? foods : undefined,
    isFetching: error === undefined,
    error,
    refetch,
  };
  return {
    query,
    searchId,
    fetchNextPage() {
      if (!term || foods.length === 0 || isFetching) return;
      void request(term, page + 1).then(({ data }) => show(term, page + 1, data));
    },
  };
}
