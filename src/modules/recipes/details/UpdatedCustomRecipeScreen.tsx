import { skipToken } from '@reduxjs/toolkit/query';

import { useGetCustomRecipesByIdQuery } from '~/services/monolith/custom-recipes';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import { useOpenRecipeEditor } from '~/shared/recipes/use-open-recipe-editor';
import { useRecipeInEditSelector } from '~/store/slices/recipe-edit';
import { useAppRoute } from '~/utils/navigation';

import { RecipeScreen } from './RecipeScreen';

/** A recipe of the member's own, or another member's behind a link. */
export function UpdatedCustomRecipeScreen() {
  const openEditor = useOpenRecipeEditor();
  const {
    recipeId,
    source = 'my_recipe',
    shouldLoadRecipeOnMount = false,
    isNewlyImported,
  } = useAppRoute<'UpdatedCustomRecipe'>().params;
  const { currentData, isFetching } = useGetCustomRecipesByIdQuery(recipeId ? { id: recipeId } : skipToken);
  // Lists leave the recipe there that they open.
  const opened = useRecipeInEditSelector();
  const recipe = currentData ?? (opened.id === recipeId ? { ...opened, id: recipeId } : undefined);
  return (
    <RecipeScreen
      recipe={recipe && { ...recipe, name: customRecipeDisplayName(recipe) }}
      isFetching={isFetching}
      isCustom
      source={source}
      isNewlyImported={isNewlyImported}
      // Behind a link there may be another member's.
      onEdit={currentData && !shouldLoadRecipeOnMount ? () => openEditor(currentData) : undefined}
    />
  );
}
