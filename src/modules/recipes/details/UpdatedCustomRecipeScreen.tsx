import { skipToken } from '@reduxjs/toolkit/query';

import { useGetCustomRecipesByIdQuery } from '~/services/monolith/custom-recipes';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import { useOpenRecipeEditor } from '~/shared/recipes/use-open-recipe-editor';
import { useAppSelector } from '~/store/store';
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
    weekOffset,
  } = useAppRoute<'UpdatedCustomRecipe'>().params;
  // An edit begins with what is shown: with an older one, it would undo what was changed on another phone.
  const query = useGetCustomRecipesByIdQuery(recipeId ? { id: recipeId } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const { currentData } = query;
  // Until it has come, or without a network, as it stood in the list that led here.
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
