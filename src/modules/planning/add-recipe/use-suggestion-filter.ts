import { useMemo } from 'react';

import type { PlanCategory } from '~/services/planning/types';
import type { Query } from '~/shared/lists/Loaded';
import type { RecipeFilter } from '~/store/slices/browse';

import { NO_RESTRICTION, useDietChoice } from '../diet/diet-choice';

/**
 * What suits a meal and its member: dinners may take an hour, anything else half of one. Until their diet is known, nobody
 * can tell.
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
