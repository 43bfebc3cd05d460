import { ResultType } from '~/domain/meal/edibles-filters';
import type { Edible } from '~/services/edibles-search/types';
import type { EatableSearchResult } from '~/store/slices/search';

/** Converts a search result into the type that the rows and `useOnFoodSelected` expect. */
export function mapEdibleSearchResultToEatableSearchResult(result: Edible): EatableSearchResult {
  const { id, title, photoUrl, score, confidence, type, origin, isPublic } = result;
  return {
    id,
    name: title,
    nutrition_verified: false,
    photos: photoUrl ? [{ id, url: photoUrl }] : [],
    score: score ?? undefined,
    food_confidence: confidence,
    result_type: type,
    ...(type === ResultType.Recipe && { origin, is_public: isPublic }),
  };
}
