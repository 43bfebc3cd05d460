import {
  DSGrid,
  KivActivityIndicator,
  VerticalFlatList,
  type useStickyNavScrollHandler,
} from 'design-system';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SearchCategory } from '~/domain/meal/edibles-filters';
import type { Edible } from '~/services/edibles-search/types';
import { useToggleFavouriteFood } from '~/shared/favourites/use-favourite-foods';
import { useFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import type { EdiblesSearchParams } from '~/shared/search-stack/use-navigate-to-edibles-search';
import { useAppNavigation } from '~/utils/navigation';

import { EmptyList } from './EmptyList';
import { SearchResultRow, type SearchResult } from './SearchResultRow';
import type { useEdiblesSearch } from './use-edibles-search';
import { useEdiblesSearchTracking } from './use-edibles-search-tracking';

interface Props {
  search: ReturnType<typeof useEdiblesSearch>;
  scrollHandler: ReturnType<typeof useStickyNavScrollHandler>['scrollHandler'];
  rightActionButton: EdiblesSearchParams['rightActionButton'];
}

export function SearchResultList({ search, scrollHandler, rightActionButton }: Props) {
  const { items, isSearchClear, isLoading, error, fetchNextPage, tryAgain } = search;
  const selectedCategory: SearchCategory = search.appliedFilters.category;
  const navigation = useAppNavigation();
  const { trackSearchItemSelection, trackSearchResultsFavourited } = useEdiblesSearchTracking();
  const { toggleIsFavourite } = useToggleFavouriteFood({ shouldDisplayViewAllAction: true });
  const { favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });
  const results = isSearchClear ? noResults : items;

  const open = useCallback(
    (result: SearchResult, index: number) => {
      const { id, type, isFavourited } = result;
      const recipe = { recipeId: id, source: 'search_edibles' };
      if (type === 'food') {
        const params = { foodId: id, sourceOrigin: 'search_edibles' };
        navigation.push('SearchStack', { screen: 'FoodDetails', params });
      } else {
        const screen = isFavourited ? 'UpdatedCustomRecipe' : 'RecipeDetails';
        navigation.push('SearchStack', { screen, params: recipe });
      }
      trackSearchItemSelection(result, index);
    },
    [navigation, trackSearchItemSelection],
  );

  const toggleFavourite = useCallback(
    (result: SearchResult) => {
      const { id, type, isFavourited } = result;
      if (type === 'food') void toggleIsFavourite(id);
      else void (isFavourited ? unfavourite({ recipe: { id } }) : favourite({ recipe: { id } }));
      trackSearchResultsFavourited(result);
    },
    [toggleIsFavourite, favourite, unfavourite, trackSearchResultsFavourited],
  );

  const renderItem = useCallback(
    ({ item, index }: { item: Edible; index: number }) => (
      <SearchResultRow
        edible={item}
        isKindShown={selectedCategory === 'all'}
        action={
          rightActionButton && {
            ...rightActionButton,
            onPress: () => {
              rightActionButton.onPressCallback(item);
              navigation.goBack();
            },
          }
        }
        onPress={(result) => open(result, index)}
        onToggleFavourite={toggleFavourite}
      />
    ),
    [selectedCategory, rightActionButton, navigation, open, toggleFavourite],
  );

  const edge = isLoading ? 'loading' : isSearchClear ? 'pristine' : error ? 'failed' : 'empty';
  return (
    <>
      <VerticalFlatList
        data={results}
        gap={DSGrid[8]}
        keyExtractor={getId}
        renderItem={renderItem}
        onScroll={scrollHandler}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.2}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={results.length > 0 ? styles.rows : undefined}
        ListEmptyComponent={<EmptyList state={edge} onTryAgain={tryAgain} />}
      />
      {isLoading && results.length > 0 ? (
        <View style={styles.more}>
          <KivActivityIndicator />
        </View>
      ) : null}
    </>
  );
}

const noResults: readonly Edible[] = [];
const getId = ({ id }: Edible) => id;

const styles = StyleSheet.create({
  rows: { padding: DSGrid[16] },
  more: { alignSelf: 'center', bottom: DSGrid[32], pointerEvents: 'none', position: 'absolute' },
});
