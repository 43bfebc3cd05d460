import { useMemo } from 'react';

import type { PlanCategory } from '~/services/planning/types';
import type { Query } from '~/shared/lists/Loaded';
import type { RecipeFilter } from '~/store/slices/browse';

import { NO_RESTRICTION, useDietChoice } from '../diet/diet-choice';

/**
 * Returns a filter for recipes that suit the meal and the member's diet. Dinners may take 60 minutes, other
 * meals 30. There is no filter until the diet is known.
 */
export function useSuggestionFilter(category: PlanCategory): Query<RecipeFilter> {
  const [{ currentData: diet, isFetching, error, refetch }] = useDietChoice();
  const filter = useMemo(
    () =>
      diet && {
        mealCategories: [category],
        maximumTime: category === 'DINNER' ? 60 : 30,
        foodPreference: diet === NO_RESTRICTION ? undefined : diet,
      },
    [category, diet],
  );
  return filter ? { currentData: filter, isFetching: false, refetch } : { isFetching, error, refetch };
}
