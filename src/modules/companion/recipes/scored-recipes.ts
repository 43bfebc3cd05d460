import { skipToken } from '@reduxjs/toolkit/query';
import { useDeferredValue, useMemo } from 'react';

import { photoUrls } from '~/domain/meal/meal-pictures';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import { useBatchGetRecipesByIdQuery } from '~/services/recipe-controller/endpoints';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';

export type RecipeType =
  'gutBoosters' | 'highFibre' | 'breakfast' | 'highProtein' | 'lowerQualityFat' | 'upf' | 'score';

interface PayloadRecipe {
  id: string;
  full_name: string;
  photo_url: string;
  /** Of those that have a film. */
  streaming_url?: string;
}

export interface RecipePayload {
  recipes: PayloadRecipe[];
  extra_recipes: PayloadRecipe[];
}

export interface RailRecipe {
  id: string;
  name: string;
  imageUrl?: string;
  streamingUrl?: string;
  score?: number;
  /** What the rail is about, of this recipe. */
  subtitle?: string;
  /** Once the recipe service has answered. */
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

/** The recipes of a component, which the recipe service completes. */
export function useGetScoredPayloadRecipes(
  payload: Partial<RecipePayload> | undefined,
  type: RecipeType,
  shouldAddExtraRecipes = false,
): RailRecipe[] {
  const recipes = useMemo(
    () => [...(payload?.recipes ?? []), ...((shouldAddExtraRecipes && payload?.extra_recipes) || [])],
    [payload, shouldAddExtraRecipes],
  );
  const ids = useMemo(() => recipes.map(({ id }) => id), [recipes]);
  const answer = useBatchGetRecipesByIdQuery(ids.length > 0 ? { ids } : skipToken);
  // It comes while the member scrolls on, and changes each card of a rail.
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
