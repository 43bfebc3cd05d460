import { useMemo } from 'react';

import type { PlanCategory } from '~/services/planning/types';
import { useGetPreferencesQuery } from '~/services/user-diet-preferences/endpoints';
import type { RecipeFilter } from '~/store/slices/browse';
import { selectUserDietPreferences } from '~/store/slices/user-diet-preferences';
import { useAppSelector } from '~/store/store';

/** What suits a meal and its member: dinners may take an hour, anything else half of one. */
export function useSuggestionFilter(category: PlanCategory): RecipeFilter {
  // After a new login, the phone doesn't know yet what the member eats.
  useGetPreferencesQuery(undefined, { selectFromResult: () => ({}) });
  const { diet } = useAppSelector(selectUserDietPreferences);
  return useMemo(
    () => ({
      mealCategories: [category],
      maximumTime: category === 'DINNER' ? 60 : 30,
      foodPreference: diet === 'mixed' ? undefined : diet,
    }),
    [category, diet],
  );
}
