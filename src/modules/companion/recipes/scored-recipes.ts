import { skipToken } from '@reduxjs/toolkit/query';
import { useDeferredValue, useMemo } from 'react';

import { photoUrls } from '~/domain/meal/meal-pictures';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { CompanionPayload } from '~/services/companion-tab/payload';
import { useBatchGetRecipesByIdQuery } from '~/services/recipe-controller/endpoints';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';

export type RecipeType =
  'gutBoosters' | 'highFibre' | 'breakfast' | 'highProtein' | 'lowerQualityFat' | 'upf' | 'score';

export interface RailRecipe {
  id: string;
  name: string;
  imageUrl?: string;
  streamingUrl?: string;
  score?: number;
  /**
   * Protein, fibre or total time, depending on the type of the rail. Missing until the recipe service has
   * answered.
   */
  subtitle?: string;
  /** Missing until the recipe service has answered. */
  record?: ServerRecipe;
}

function describeNutrient(recipe: ServerRecipe, nutrient: 'protein' | 'fibre'): string {
  const { score } = recipe;
  const grams = typeof score === 'object' && score ? (score.scored_nutrition?.[nutrient] ?? 0) : 0;
  const count = Math.round(grams);
  return t(`companion.recipe-recommendations.${nutrient}.recipe-subtitle`, { count });
}

export function getCompanionRecipesSubtitle(recipe: ServerRecipe, type: RecipeType): string {
  if (type === 'highProtein') return describeNutrient(recipe, 'protein');
  if (type === 'highFibre') return describeNutrient(recipe, 'fibre');
  const { total_time: time } = recipe;
  return typeof time === 'number' && time >= 0
    ? t('companion.recipe-recommendations.time-subtitle', { time })
    : '';
}

/** Returns the recipes of a component, with details from the recipe service. */
export function useGetScoredPayloadRecipes(
  payload: CompanionPayload | undefined,
  type: RecipeType,
  shouldAddExtraRecipes = false,
): RailRecipe[] {
  const recipes = useMemo(
    () => [...(payload?.recipes ?? []), ...((shouldAddExtraRecipes && payload?.extra_recipes) || [])],
    [payload, shouldAddExtraRecipes],
  );
  const ids = useMemo(() => recipes.map(({ id }) => id), [recipes]);
  const answer = useBatchGetRecipesByIdQuery(ids.length > 0 ? { ids } : skipToken);
  // The response changes every card of the rail. Renders them in the background, so that scrolling stays
  // smooth.
  const data = useDeferredValue(answer.data);
  return useMemo(
    () =>
      recipes.map(({ id, full_name, photo_url, streaming_url }) => {
        const record = data?.recipes[id];
        return {
          id,
          name: full_name,
          imageUrl: (record && photoUrls(record)) ?? photo_url,
          streamingUrl: streaming_url,
          score: (record && recipeScoreOf(record)) ?? undefined,
          subtitle: record && getCompanionRecipesSubtitle(record, type),
          record,
        };
      }),
    [recipes, data, type],
  );
}
