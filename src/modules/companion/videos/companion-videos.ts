import { useMemo } from 'react';

import { useGetScoredPayloadRecipes, type RecipePayload } from '../recipes/scored-recipes';

export interface CompanionVideo {
  id: string;
  title: string;
  streamingUrl: string;
  /** Once the recipe service has answered. */
  subtitle?: string;
  score?: number;
}

/** The recipes of the home tab that have a film. */
export function useGetInstagramRecipeVideoDetails(
  payload: Partial<RecipePayload> | undefined,
): CompanionVideo[] {
  const recipes = useGetScoredPayloadRecipes(payload, 'score');
  return useMemo(
    () =>
      recipes.flatMap(({ id, name: title, streamingUrl, subtitle, score }) =>
        streamingUrl ? [{ id, title, streamingUrl, subtitle, score }] : [],
      ),
    [recipes],
  );
}
