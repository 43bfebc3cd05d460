import { useMemo } from 'react';

import { createDraftRecipe } from '~/store/slices/recipe-edit';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/** The ways to a new recipe from among the member's own. */
export function useNewRecipeOptions() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return useMemo(
    () => ({
      enabled: true as const,
      onCreateRecipeSelected() {
        dispatch(createDraftRecipe());
        navigation.push('UpdatedCustomRecipeEdit', { isNewRecipe: true });
      },
      onImportRecipeSelected: () => navigation.push('ImportRecipe'),
    }),
    [dispatch, navigation],
  );
}
