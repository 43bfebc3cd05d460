import { useMemo } from 'react';

import { useGetScoredPayloadRecipes } from '../recipes/scored-recipes';

export interface CompanionVideo {
  id: string;
  title: string;
  streamingUrl: string;
  /** Once the recipe service has answered. */
  subtitle?: string;
  score?: number;
}

/** The recipes of the home tab that have a film. */
export function useGetInstagramRecipeVideoDetails(): CompanionVideo[] {
  const recipes = useGetScoredPayloadRecipes('RECIPE_VIDEOS', 'score');
  return useMemo(
    () =>
      recipes.flatMap(({ id, name: title, streamingUrl, subtitle, score }) =>
        streamingUrl ? [{ id, title, streamingUrl, subtitle, score }] : [],
      ),
    [recipes],
  );
}
