import { DSButton, DSGrid, DSRow, DSScreen } from 'design-system';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import {
  defaultSearchScreenContextValue,
  SearchScreenProvider,
  type SearchScreenSettings,
} from '~/shared/search-stack/SearchScreenContext';
import { prepareRecipeToView } from '~/store/slices/recipe-edit';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import { SearchScreenHeader } from '../frame/SearchScreenHeader';
import { useSearchTerm } from '../frame/use-search-term';
import { useNewRecipeOptions } from '../use-new-recipe-options';
import { MyRecipesList } from './MyRecipesList';

export function MyRecipesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const searchTerm = useSearchTerm();

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      ...defaultSearchScreenContextValue,
      searchScreenVariant: 'SearchMyRecipes',
      getHeaderTitle: () => t('favourites.title-meals'),
      searchBarPlaceholder: 'my-recipes',
      showBarcodeButton: false,
      autoFocusInput: false,
      onSearchClose: () => navigation.goBack(),
    }),
    [navigation],
  );
  const view = (recipe: CustomRecipe) => {
    dispatch(prepareRecipeToView(recipe));
    navigation.push('UpdatedCustomRecipe', { recipeId: recipe.id, source: 'favourites' });
  };
  return (
    <SearchScreenProvider navigationProps={settings}>
      <DSScreen
        scrollDisabled
        keyboardAvoiding={false}
        horizontalPadding={false}
        stickyHeader={<SearchScreenHeader />}
        stickyFooter={<RecipesStickyBottomCTA />}
      >
        <MyRecipesList allowDelete searchTerm={searchTerm} onViewRecipe={view} />
      </DSScreen>
    </SearchScreenProvider>
  );
}

function RecipesStickyBottomCTA() {
  const { onCreateRecipeSelected, onImportRecipeSelected } = useNewRecipeOptions();
  const importRecipe = () => {
    analyticsService.track({ type: 'recipe_import_opened' });
    onImportRecipeSelected();
  };
  return (
    <DSRow style={styles.buttons}>
      <View style={styles.button}>
        <DSButton
          variant="tertiary"
          size="xl"
          text={t('favourites.import-recipe-cta')}
          onPress={importRecipe}
        />
      </View>
      <View style={styles.button}>
        <DSButton
          variant="primary"
          size="xl"
          text={t('favourites.create-recipe-cta')}
          onPress={onCreateRecipeSelected}
        />
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[12], paddingHorizontal: DSGrid[24], paddingTop: DSGrid[24] },
  button: { flex: 1 },
});
