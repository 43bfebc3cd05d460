import { createContext } from 'react';

import type { ResultType } from '~/domain/meal/edibles-filters';
import type { EatableSearchResult } from '~/store/slices/search';

interface FoodSearchContextValue {
  onSearchResultSelectedTracking: (item: EatableSearchResult, index: number, kind: ResultType) => void;
  /** Called when the member chooses a search result or a recently eaten food. */
  onSearchCompleted: () => void;
}

/** Reports which results the member chooses. Rows outside of `SearchResults` report nothing. */
export const FoodSearchContext = createContext<FoodSearchContextValue>({
  onSearchResultSelectedTracking: () => undefined,
  onSearchCompleted: () => undefined,
});
