import { useMemo } from 'react';

import type { CompanionPayload } from '~/services/companion-tab/payload';

import { useGetScoredPayloadRecipes } from '../recipes/scored-recipes';

export interface CompanionVideo {
  id: string;
  title: string;
  streamingUrl: string;
  /** `subtitle` and `score` are missing until the recipe service has answered. */
  subtitle?: string;
  score?: number;
}

/** Returns the recipes of a component that have a video. */
export function useGetInstagramRecipeVideoDetails(payload: CompanionPayload | undefined): CompanionVideo[] {
  const recipes = useGetScoredPayloadRecipes(payload, 'score');
  return useMemo(
    () =>
      recipes.flatMap(({ id, name: title, streamingUrl, subtitle, score }) =>
        streamingUrl ? [{ id, title, streamingUrl, subtitle, score }] : [],
      ),
    [recipes],
  );
}
