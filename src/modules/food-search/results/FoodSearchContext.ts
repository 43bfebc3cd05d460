import { createContext } from 'react';

import type { ResultType } from '~/domain/meal/edibles-filters';
import type { EatableSearchResult } from '~/store/slices/search';

interface FoodSearchContextValue {
  onSearchResultSelectedTracking: (item: EatableSearchResult, index: number, kind: ResultType) => void;
  /** The search led to something, be it a result or what was eaten lately. */
  onSearchCompleted: () => void;
}

/** Hears of the results that are picked. Rows elsewhere report nothing. */
export const FoodSearchContext = createContext<FoodSearchContextValue>({
  onSearchResultSelectedTracking: () => undefined,
  onSearchCompleted: () => undefined,
});
