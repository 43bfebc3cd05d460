import { DSGrid, VerticalFlatList } from 'design-system';
import { use, useEffect, useMemo, useState } from 'react';

import { SearchCategory } from '~/domain/meal/edibles-filters';
import { SearchMessaging } from '../SearchMessaging';
import { DescriptionLoadingModal } from '~/shared/recipes/import/DescriptionLoadingModal';
import { useImportRecipeFromDescriptionAndNavigate } from '~/shared/recipes/import/use-import-recipe-from-description';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { initialFilters } from '~/store/slices/edibles-search';
import type { EatableSearchResult } from '~/store/slices/search';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { useSearchTerm } from '../frame/use-search-term';
import { selectSearchTermFilteredRecentIngredients, useRecentFoods } from '../recents/use-recent-foods';
import { mapEdibleSearchResultToEatableSearchResult } from './eatable-search-result';
import { FoodSearchContext } from './FoodSearchContext';
import { FoodSearchStatus } from './FoodSearchStatus';
import { RecentsSection } from './RecentsSection';
import { SearchDescribePrompt } from './SearchDescribePrompt';
import { SearchResultListItem } from './SearchResultListItem';
import { SearchResultsSectionHeader } from './SearchResultsSectionHeader';
import { useEdiblePages } from './use-edible-pages';
import { useTrackSelection } from './use-track-selection';

/** In characters. Shorter terms match too many foods. */
const SHORTEST_QUERY = 3;

/** Lists the recently eaten foods that match, then all other matching foods and recipes. */
export function SearchResults() {
  const { searchScreenVariant, showFoodsOnly } = use(SearchScreenContext);
  const isWithinMealSearch = searchScreenVariant !== 'FoodAndRecipeSearchScreen';
  const searchTerm = useSearchTerm();
  const isQueryLongEnough = searchTerm.length >= SHORTEST_QUERY;

  const { currentData: recentFoods } = useRecentFoods();
  const recents = useMemo(
    () =>
      isWithinMealSearch && recentFoods
        ? selectSearchTermFilteredRecentIngredients(recentFoods, searchTerm)
        : [],
    [isWithinMealSearch, recentFoods, searchTerm],
  );

  const filters = useFilters(showFoodsOnly);
  const pages = useEdiblePages({
    term: searchTerm,
    filters,
    isLogging: true,
    isEnabled: searchTerm !== '',
  });
  const found = pages.currentData;
  const results = useMemo(() => {
    if (!isQueryLongEnough || !found) return [];
    const above = new Set(recents.map(({ id }) => id));
    return found.filter(({ id }) => !above.has(id)).map(mapEdibleSearchResultToEatableSearchResult);
  }, [isQueryLongEnough, found, recents]);

  // Loads the next page if all foods on this one are already listed above.
  useEffect(() => {
    if (isQueryLongEnough && found && results.length === 0) pages.fetchNextPage();
  });

  const description = useImportRecipeFromDescriptionAndNavigate({
    input: searchTerm,
    source: 'search-results',
  });

  return (
    <FoodSearchContext value={useTrackSelection(searchTerm, recents.length)}>
      <VerticalFlatList
        data={results}
        keyExtractor={getId}
        renderItem={renderResult}
        onEndReached={pages.fetchNextPage}
        onEndReachedThreshold={0.2}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: DSGrid[16], paddingBottom: DSGrid[48] }}
        ListHeaderComponent={
          <>
            <RecentsSection foods={recents} searchTerm={searchTerm} />
            {isWithinMealSearch ? (
              <SearchResultsSectionHeader text={t('search-screen.search-results-title')} />
            ) : null}
            {isQueryLongEnough && !showFoodsOnly ? (
              <SearchDescribePrompt input={searchTerm} onTapped={() => void description.generateRecipe()} />
            ) : null}
            {isQueryLongEnough ? null : <SearchMessaging>{t('search-screen.not-searching')}</SearchMessaging>}
          </>
        }
        ListFooterComponent={
          isQueryLongEnough ? <FoodSearchStatus isEmpty={results.length === 0} pages={pages} /> : null
        }
      />
      <DescriptionLoadingModal isOpen={description.isFetching} onCancel={description.cancel} />
    </FoodSearchContext>
  );
}

const getId = ({ id }: EatableSearchResult) => id;

const renderResult = ({ item, index }: { item: EatableSearchResult; index: number }) => (
  <SearchResultListItem item={item} index={index} />
);

/** Returns filters that find only foods if the member replaces a food or edits a recipe. */
function useFilters(showFoodsOnly: boolean) {
  // Set only once: `showFoodsOnly` can change while the screen closes, which would start another search.
  const [filters] = useState({
    ...initialFilters,
    category: showFoodsOnly ? SearchCategory.Food : SearchCategory.All,
  });
  return filters;
}
