import { useBusyPress } from 'design-system/base/use-busy-press';
import { memo, use } from 'react';

import { ResultType } from '~/domain/meal/edibles-filters';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import { setRecentSearches, type EatableSearchResult } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { useSearchTerm } from '../frame/use-search-term';
import { FoodSearchContext } from './FoodSearchContext';

interface Props {
  item: EatableSearchResult;
  index: number;
}

/** A food or recipe among the search results or the recent searches. */
export const SearchResultListItem = memo(function SearchResultListItem({ item, index }: Props) {
  const Row = item.result_type === ResultType.Recipe ? RecipeSearchListItem : FoodSearchListItem;
  return <Row item={item} index={index} />;
});

function FoodSearchListItem({ item, index }: Props) {
  const dispatch = useAppDispatch();
  const { onSearchResultSelectedTracking } = use(FoodSearchContext);
  const selectFood = useOnFoodSelected();
  const press = () => {
    onSearchResultSelectedTracking(item, index, ResultType.Food);
    selectFood(item, 'search');
    dispatch(setRecentSearches(item));
  };
  return <ResultRow item={item} onPress={press} />;
}

function RecipeSearchListItem({ item, index }: Props) {
  const dispatch = useAppDispatch();
  const { onSearchResultSelectedTracking } = use(FoodSearchContext);
  const { onReferenceRecipeSelected } = use(SearchScreenContext);
  const { isBusy, press } = useBusyPress(() => {
    dispatch(setRecentSearches(item));
    onSearchResultSelectedTracking(item, index, ResultType.Recipe);
    return onReferenceRecipeSelected(item.id);
  });
  return (
    <ResultRow
      item={item}
      subName={getRecipeLabel(item)}
      scoreStatus={isBusy ? 'loading' : 'present'}
      onPress={press}
    />
  );
}

function getRecipeLabel({ origin, is_public }: EatableSearchResult): string {
  if (origin === 'user_created' && is_public === false) return t('search-screen.custom-recipe-label');
  return t(origin === 'kiv_homemade' ? 'search-screen.recipe-template-label' : 'search-screen.recipe-label');
}

interface RowProps {
  item: EatableSearchResult;
  subName?: string;
  scoreStatus?: 'present' | 'loading';
  onPress: () => void;
}

const ResultRow = ({ item, ...row }: RowProps) => (
  <SearchFoodListItem
    {...row}
    name={item.name}
    imageUrl={photoUrls(item)}
    score={item.score}
    scoreConfidence={item.food_confidence}
    searchTerm={useSearchTerm()}
  />
);
