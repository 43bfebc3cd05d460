import { useCallback } from 'react';

import { showAlert } from '~/platform/dialogs';
import {
  createDraftRecipe,
  forgetUnsavedRecipe,
  prepareRecipeToView,
  setRecipeInEditScore,
  type StoredRecipe,
} from '~/store/slices/recipe-edit';
import { useAppDispatch, type AppThunk } from '~/store/store';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';
import { useSearchNavigation, type SearchNavigation } from '~/utils/navigation';

/**
 * Returns a function that opens the editor for a saved recipe. Without one, it opens the editor for a new
 * recipe.
 */
export function useOpenRecipeEditor() {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  return useCallback(
    (saved?: StoredRecipe) => dispatch(openEditor(navigation, saved)),
    [dispatch, navigation],
  );
}

/**
 * Opens the editor. If this recipe has unsaved changes, offers to continue with them. They are kept when the
 * app is closed, or when a link leads away from the editor.
 */
const openEditor =
  (navigation: SearchNavigation, saved: StoredRecipe | undefined): AppThunk =>
  (dispatch, getState) => {
    const unsaved = Object.values(getState().recipeEdit.unsavedRecipes).find(({ recipe, isNewRecipe }) =>
      saved ? recipe.id === saved.id : isNewRecipe,
    );
    const begin = () => {
      if (unsaved) dispatch(forgetUnsavedRecipe(unsaved.recipe.id));
      dispatch(saved ? prepareRecipeToView(saved) : createDraftRecipe());
      if (typeof saved?.score === 'object') dispatch(setRecipeInEditScore(saved.score ?? undefined));
      navigation.push('UpdatedCustomRecipeEdit', { isNewRecipe: !saved, original: saved });
    };
    if (!unsaved) return begin();
    const { recipe, ...params } = unsaved;
    showAlert({
      title: t('create-recipes.unsaved-alert.title'),
      message: recipe.name || recipe.servings?.map(({ food }) => food.name).join(', '),
      buttons: [
        { text: t('create-recipes.unsaved-alert.begin'), onPress: begin, isDestructive: true },
        {
          text: t('create-recipes.unsaved-alert.continue'),
          onPress() {
            dispatch(prepareRecipeToView(recipe));
            navigation.push('UpdatedCustomRecipeEdit', params);
          },
        },
      ],
    });
  };
