import { use, useMemo } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ResultType } from '~/domain/meal/edibles-filters';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import type { RootState } from '~/store/root-reducer';
import { rawSearchFilter, rawSearchId, type EatableSearchResult } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';

const { TestedSearch } = ParticipantEventKey;

/**
 * Returns functions that report the chosen results. The first choice also records that the member has tried
 * the search.
 */
export function useTrackSelection(query: string, recentsAbove: number) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { searchScreenVariant } = use(SearchScreenContext);
  const { completedEventNames } = useParticipantEvents();
  const hasSearched = completedEventNames.has(TestedSearch);

  return useMemo(() => {
    const onSearchCompleted = () => {
      if (!hasSearched) void dispatch(submitParticipantEvent({ event_type: TestedSearch }));
    };
    return {
      onSearchCompleted,
      onSearchResultSelectedTracking(item: EatableSearchResult, position: number, kind: ResultType) {
        const isPlainSearch = searchScreenVariant === 'FoodAndRecipeSearchScreen';
        analyticsService.track({
          type: 'search_result_selected',
          query,
          item: kind,
          item_id: item.id,
          item_origin: item.origin,
          is_public: item.is_public,
          search_id: rawSearchId(getState()),
          index: position + recentsAbove,
          search_index: position,
          search_screen_variant: searchScreenVariant,
          search_filter: isPlainSearch ? (rawSearchFilter(getState()) ?? 'all') : undefined,
        });
        onSearchCompleted();
      },
    };
  }, [dispatch, getState, searchScreenVariant, hasSearched, query, recentsAbove]);
}
