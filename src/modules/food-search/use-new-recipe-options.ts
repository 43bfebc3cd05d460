import { useMemo } from 'react';

import { useOpenRecipeEditor } from '~/shared/recipes/use-open-recipe-editor';
import { useSearchNavigation } from '~/utils/navigation';

/** The ways to a new recipe from among the member's own. */
export function useNewRecipeOptions() {
  const openEditor = useOpenRecipeEditor();
  const navigation = useSearchNavigation();
  return useMemo(
    () => ({
      enabled: true as const,
      onCreateRecipeSelected: () => openEditor(),
      onImportRecipeSelected: () => navigation.push('ImportRecipe'),
    }),
    [openEditor, navigation],
  );
}
