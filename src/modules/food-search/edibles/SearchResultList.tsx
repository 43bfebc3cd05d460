import { DSGrid, VerticalFlatList, type useStickyNavScrollHandler } from 'design-system';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { SearchCategory } from '~/domain/meal/edibles-filters';
import type { Edible } from '~/services/edibles-search/types';
import { useToggleFavouriteFood } from '~/shared/favourites/use-favourite-foods';
import { useFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { Loaded } from '~/shared/lists/Loaded';
import { NextPage } from '~/shared/lists/NextPage';
import type { EdiblesSearchParams } from '~/shared/search-stack/use-navigate-to-edibles-search';
import { setInitialisedState } from '~/store/slices/edibles-search';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/eatables-search';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { EmptySearch, StartYourSearch } from '../results/EmptySearch';
import { SearchResultRow, type SearchResult } from './SearchResultRow';
import type { useEdiblesSearch } from './use-edibles-search';
import { useEdiblesSearchTracking } from './use-edibles-search-tracking';

interface Props {
  search: ReturnType<typeof useEdiblesSearch>;
  scrollHandler: ReturnType<typeof useStickyNavScrollHandler>['scrollHandler'];
  rightActionButton: EdiblesSearchParams['rightActionButton'];
}

export function SearchResultList({ search, scrollHandler, rightActionButton }: Props) {
  const selectedCategory: SearchCategory = search.appliedFilters.category;
  const navigation = useAppNavigation();
  const { trackSearchItemSelection, trackSearchResultsFavourited } = useEdiblesSearchTracking();
  const { toggleIsFavourite } = useToggleFavouriteFood({ shouldDisplayViewAllAction: true });
  const { favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });

  const open = useCallback(
    (result: SearchResult, index: number) => {
      const { id, type, ownRecipeId } = result;
      if (type === 'food') {
        const params = { foodId: id, sourceOrigin: 'search_edibles' };
        navigation.push('SearchStack', { screen: 'FoodDetails', params });
      } else {
        const screen = ownRecipeId ? 'UpdatedCustomRecipe' : 'RecipeDetails';
        const params = { recipeId: ownRecipeId ?? id, source: 'search_edibles' };
        navigation.push('SearchStack', { screen, params });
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

  if (search.isSearchClear) return <StartYourSearch />;
  return (
    <Loaded query={search} failure={{ title: t('eatables-search.errors.generic') }}>
      {(results) => (
        <VerticalFlatList
          data={results}
          gap={DSGrid[8]}
          keyExtractor={getId}
          renderItem={renderItem}
          onScroll={scrollHandler}
          onEndReached={search.fetchNextPage}
          onEndReachedThreshold={0.2}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={results.length > 0 ? styles.rows : undefined}
          ListEmptyComponent={<NothingFound category={selectedCategory} />}
          ListFooterComponent={<NextPage pages={search} />}
        />
      )}
    </Loaded>
  );
}

function NothingFound({ category }: { category: SearchCategory }) {
  const dispatch = useAppDispatch();
  // Keeps the category, so that it still matches the selected tab.
  const clear = () => void dispatch(setInitialisedState({ filters: { category } }));
  return (
    <EmptySearch
      title={t('foods.search-no-results.title')}
      body={t('foods.search-no-results.body')}
      button={{ text: t('foods.search-no-results.button-text'), onPress: clear }}
    />
  );
}

const getId = ({ id }: Edible) => id;

const styles = StyleSheet.create({ rows: { padding: DSGrid[16] } });
