import { useMemo } from 'react';

import { useOpenRecipeEditor } from '~/shared/recipes/use-open-recipe-editor';
import { useSearchNavigation } from '~/utils/navigation';

/** Returns functions that open the recipe editor and the recipe import. */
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
