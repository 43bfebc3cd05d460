import { DSButton, DSGrid, DSRow } from 'design-system';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { MyRecipesList } from '../favourites/MyRecipesList';
import { useSearchTerm } from '../frame/use-search-term';

/** The search tab with the member's recipes, and buttons to create or import one. */
export function MyRecipesTab() {
  const { mealLoggingOptions, onCustomRecipeSelected } = use(SearchScreenContext);
  return (
    <>
      {mealLoggingOptions.enabled ? (
        <DSRow style={styles.buttons}>
          <View style={styles.button}>
            <DSButton
              variant="tertiary"
              size="m"
              iconName="Plus"
              iconPosition="left"
              text={t('search-screen.my-recipes.create-recipe')}
              onPress={mealLoggingOptions.onCreateRecipeSelected}
            />
          </View>
          <View style={styles.button}>
            <DSButton
              variant="tertiary"
              size="m"
              iconName="Import"
              iconPosition="left"
              text={t('search-screen.my-recipes.import-recipe')}
              onPress={mealLoggingOptions.onImportRecipeSelected}
            />
          </View>
        </DSRow>
      ) : null}
      <MyRecipesList
        searchTerm={useSearchTerm()}
        onViewRecipe={(recipe) => onCustomRecipeSelected(recipe, 'my_recipe')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[12], paddingHorizontal: DSGrid[16], paddingTop: DSGrid[16] },
  button: { flex: 1 },
});
