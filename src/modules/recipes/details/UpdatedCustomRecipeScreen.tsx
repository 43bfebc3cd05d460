import { skipToken } from '@reduxjs/toolkit/query';

import { useGetCustomRecipesByIdQuery } from '~/services/monolith/custom-recipes';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import { useOpenRecipeEditor } from '~/shared/recipes/use-open-recipe-editor';
import { useAppSelector } from '~/store/store';
import { useAppRoute } from '~/utils/navigation';

import { RecipeScreen } from './RecipeScreen';

/** Shows one of the member's own recipes, or another member's recipe that was opened with a link. */
export function UpdatedCustomRecipeScreen() {
  const openEditor = useOpenRecipeEditor();
  const {
    recipeId,
    source = 'my_recipe',
    shouldLoadRecipeOnMount = false,
    isNewlyImported,
    weekOffset,
  } = useAppRoute<'UpdatedCustomRecipe'>().params;
  // Always loads the latest version, because the editor starts with it. The recipe may have changed on
  // another phone.
  const query = useGetCustomRecipesByIdQuery(recipeId ? { id: recipeId } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const { currentData } = query;
  // Until the recipe has loaded, or without a network, shows the version from the list that the member came
  // from.
  const listed = useAppSelector(({ recipeEdit }) =>
    !currentData && recipeEdit.recipe.id === recipeId ? recipeEdit.recipe : undefined,
  );
  const recipe = currentData ?? (listed && { ...listed, id: recipeId });
  return (
    <RecipeScreen
      query={{ ...query, currentData: recipe && { ...recipe, name: customRecipeDisplayName(recipe) } }}
      isCustom
      source={source}
      weekOffset={weekOffset}
      isNewlyImported={isNewlyImported}
      isShared={shouldLoadRecipeOnMount}
      onEdit={currentData && !shouldLoadRecipeOnMount ? () => openEditor(currentData) : undefined}
    />
  );
}
