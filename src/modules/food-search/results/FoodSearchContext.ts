import { createContext } from 'react';

import type { ResultType } from '~/domain/meal/edibles-filters';
import type { EatableSearchResult } from '~/store/slices/search';

interface FoodSearchContextValue {
  onSearchResultSelectedTracking: (item: EatableSearchResult, index: number, kind: ResultType) => void;
}

/** Hears of the results that are picked. Rows elsewhere report nothing. */
export const FoodSearchContext = createContext<FoodSearchContextValue>({
  onSearchResultSelectedTracking: () => undefined,
});
