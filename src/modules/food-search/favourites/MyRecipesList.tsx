import { DSGrid } from 'design-system';
import { OPENS_ONCE_IN_MS, useFirstPress } from 'design-system/base/use-first-press';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { photoUrls } from '~/domain/meal/meal-pictures';
import { useSetIsFavouriteCustomRecipeMutation } from '~/services/monolith/custom-recipes';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import { FavouriteButton } from '~/shared/favourites/FavouriteButton';
import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import { SearchMessaging } from '../SearchMessaging';
import { Loaded } from '~/shared/lists/Loaded';
import { VerticalFlashList } from '~/shared/lists/VerticalFlashList';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/food-search';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { FavouriteRow } from './FavouriteRow';
import { FavouritesEmpty } from './FavouritesEmpty';
import { useHiddenRows } from './use-hidden-rows';
import { useMyRecipes } from './use-my-recipes';

interface Props {
  onViewRecipe: (recipe: CustomRecipe) => void;
  searchTerm: string;
  /** If true, a swipe uncovers a heart that removes the recipe. */
  allowDelete?: boolean;
}

const isCalled = (term: string) => {
  const wanted = term.toLowerCase();
  return (recipe: CustomRecipe) => customRecipeDisplayName(recipe)?.toLowerCase().includes(wanted);
};

/** Lists the member's recipes whose name contains `searchTerm`. */
export function MyRecipesList(props: Props) {
  const { query, forget } = useMyRecipes();
  // While the recipes load, a match may still arrive. Until then, shows the loader and not "nothing found".
  const isAwaited = query.isFetching && !query.currentData?.some(isCalled(props.searchTerm));
  return (
    <Loaded query={isAwaited ? { ...query, currentData: undefined } : query}>
      {(recipes) => <Rows recipes={recipes} forget={forget} {...props} />}
    </Loaded>
  );
}

interface RowsProps extends Props {
  recipes: readonly CustomRecipe[];
  forget: (id: string) => void;
}

function Rows({ recipes, forget, onViewRecipe, searchTerm, allowDelete = false }: RowsProps) {
  const { isHidden, hideDuring } = useHiddenRows();
  const remove = useRemove(forget);
  const view = useFirstPress(onViewRecipe, OPENS_ONCE_IN_MS);
  const shown = useMemo(
    () => recipes.filter(isCalled(searchTerm)).filter(({ id }) => !isHidden(id)),
    [recipes, isHidden, searchTerm],
  );

  const renderItem = useCallback(
    ({ item }: { item: CustomRecipe }) => {
      const heart = (
        <FavouriteButton
          key={item.id}
          isFavourite
          itemType="recipe"
          itemName={customRecipeDisplayName(item)}
          source="favourites_list"
          setIsFavourite={() => hideDuring(item.id, remove(item.id))}
        />
      );
      return (
        <FavouriteRow itemId={item.id} heart={allowDelete ? heart : undefined}>
          <SearchFoodListItem
            name={customRecipeDisplayName(item) ?? ''}
            imageUrl={photoUrls(item)}
            score={scoreNumberOf(item)}
            searchTerm={searchTerm}
            onPress={() => view(item)}
          />
        </FavouriteRow>
      );
    },
    [allowDelete, hideDuring, remove, searchTerm, view],
  );

  if (shown.length > 0) {
    return (
      <VerticalFlashList
        testID="my-recipes-list"
        data={shown}
        areRowsReused
        keyExtractor={getId}
        renderItem={renderItem}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    );
  }
  if (recipes.length > 0 && searchTerm) {
    return (
      <View style={styles.message}>
        <SearchMessaging>{t('search-screen.no-results')}</SearchMessaging>
      </View>
    );
  }
  return (
    <FavouritesEmpty
      title={t('favourites.empty-title-meals')}
      subtitle={t('favourites.empty-subtitle-meals')}
    />
  );
}

const getId = ({ id }: CustomRecipe) => id;

/** Returns a function that removes a recipe from the favourites, and shows whether this worked. */
function useRemove(forget: (id: string) => void) {
  const [setIsFavourite] = useSetIsFavouriteCustomRecipeMutation();
  const { showToast } = useMessage();
  return useCallback(
    async (id: string) => {
      const { error } = await setIsFavourite({ id, isFavourite: false });
      if (!error) forget(id);
      const outcome = error ? 'failed-meal-unfavourite' : 'unfavourited-meal-message';
      showToast(t(`favourites.${outcome}`));
    },
    [setIsFavourite, forget, showToast],
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: DSGrid[16], paddingTop: DSGrid[8] },
  message: { paddingHorizontal: DSGrid[16], paddingVertical: DSGrid[24] },
});
