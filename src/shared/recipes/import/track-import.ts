import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Recipe } from '~/domain/meal/recipe';

interface Import {
  input: string;
  input_type: 'url' | 'text' | 'description';
  source: string;
}

export const trackImport = (origin: Import, { servings, text_servings }: Recipe) =>
  analyticsService.track({
    type: 'recipe_imported',
    ...origin,
    success: true,
    total_ingredients: servings?.length ?? 0,
    unmatched_ingredients: text_servings?.length ?? 0,
  });

export const trackFailedImport = (origin: Import, error: string, reason?: string) =>
  analyticsService.track({ type: 'recipe_imported', ...origin, success: false, error, reason });
