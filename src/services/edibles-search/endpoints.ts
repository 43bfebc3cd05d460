import { useCallback } from 'react';

import type { FoodCountry } from '~/services/base/country';

import { ediblesSearchApi } from './client';
import { transformSearchMutationResponse } from './transforms';
import type {
  EdiblesPage,
  EdiblesSearchRequest,
  EdiblesSearchResponse,
  SearchResultSelection,
} from './types';

const TEN_MINUTES_S = 600;

interface SearchArgument {
  searchRequest: EdiblesSearchRequest;
  withScores?: boolean;
}

const searchAt =
  (url: string) =>
  ({ searchRequest, withScores }: SearchArgument) => ({
    url,
    method: 'POST',
    params: { with_scores: withScores },
    body: searchRequest,
  });

export const ediblesSearchEndpoints = ediblesSearchApi.injectEndpoints({
  endpoints: (build) => ({
    search: build.query<EdiblesPage, SearchArgument, EdiblesSearchResponse>({
      query: searchAt('/public/search/edibles'),
      transformResponse: transformSearchMutationResponse,
      providesTags: ['public-search-controller'],
      keepUnusedDataFor: TEN_MINUTES_S,
    }),
    searchWithEmbeddings: build.query<EdiblesPage, SearchArgument, EdiblesSearchResponse>({
      query: searchAt('/public/v2/search/scored-edibles'),
      transformResponse: transformSearchMutationResponse,
      providesTags: ['public-search-controller'],
      keepUnusedDataFor: TEN_MINUTES_S,
    }),
    publishSearchResultSelectedEvent: build.mutation<
      unknown,
      { country: FoodCountry; searchResultSelectedDto: SearchResultSelection }
    >({
      query: ({ country, searchResultSelectedDto }) => ({
        url: '/public/search/result-selected',
        method: 'POST',
        params: { country },
        body: searchResultSelectedDto,
      }),
      invalidatesTags: ['public-search-controller'],
    }),
  }),
});

type UseLazySearch = typeof ediblesSearchEndpoints.useLazySearchQuery;

/** Wraps a search hook, so that it returns cached results by default. */
function preferCachedAnswers(useLazySearch: UseLazySearch) {
  return () => {
    const [trigger, state] = useLazySearch();
    const search = useCallback(
      (argument: SearchArgument, preferCacheValue = true) => trigger(argument, preferCacheValue),
      [trigger],
    );
    return [search, state] as const;
  };
}

export const useLazySearchQuery = preferCachedAnswers(ediblesSearchEndpoints.useLazySearchQuery);
export const useLazySearchWithEmbeddingsQuery = preferCachedAnswers(
  ediblesSearchEndpoints.useLazySearchWithEmbeddingsQuery as UseLazySearch,
);

export const { usePublishSearchResultSelectedEventMutation } = ediblesSearchEndpoints;
