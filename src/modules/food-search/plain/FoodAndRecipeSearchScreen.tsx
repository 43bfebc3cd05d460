import {
  DSChipGroup,
  DSDefaultScreenHorizontalPadding,
  DSDivider,
  DSGrid,
  DSScreen,
  DSScreenColumn,
} from 'design-system';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ResultType } from '~/domain/meal/edibles-filters';
import {
  defaultSearchScreenContextValue,
  SearchScreenProvider,
  type SearchScreenSettings,
} from '~/shared/search-stack/SearchScreenContext';
import { setIsSearching, setSearchFilter } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { FoodsSearchField } from '../frame/FoodsSearchField';
import { useSearchTerm } from '../frame/use-search-term';
import { useSharedTermField } from '../frame/use-shared-term-field';
import { SearchResults } from '../results/SearchResults';
import { SearchRecents } from './SearchRecents';

/** Searches for foods and recipes outside meal logging. Shows recent searches until the member types. */
export function FoodAndRecipeSearchScreen() {
  const navigation = useAppNavigation();
  const isEmpty = useSearchTerm() === '';

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      ...defaultSearchScreenContextValue,
      searchScreenVariant: 'FoodAndRecipeSearchScreen',
      onReferenceRecipeSelected: (recipeId) =>
        navigation.navigate('SearchStack', {
          screen: 'RecipeDetails',
          params: { recipeId, source: 'search' },
          flow: 'search',
        }),
    }),
    [navigation],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <DSScreen
        scrollDisabled
        horizontalPadding={false}
        keyboardAvoiding={false}
        stickyHeader={<SearchBarHeader isEmpty={isEmpty} />}
      >
        <View style={styles.body}>{isEmpty ? <SearchRecents /> : <SearchResults />}</View>
      </DSScreen>
    </SearchScreenProvider>
  );
}

function SearchBarHeader({ isEmpty }: { isEmpty: boolean }) {
  const navigation = useAppNavigation();
  const { text, changeText } = useSharedTermField();
  const cancel = () => {
    changeText('');
    navigation.goBack();
  };
  return (
    <>
      <FoodsSearchField text={text} onChangeText={changeText} onCancel={cancel} />
      {isEmpty ? null : (
        <>
          <SearchFilterChips />
          <DSDivider />
        </>
      )}
    </>
  );
}

const filters = { All: undefined, Recipes: ResultType.Recipe, Food: ResultType.Food } as const;
type FilterName = keyof typeof filters;
const filterNames = Object.keys(filters) as FilterName[];

/**
 * Lets the member say what they are looking for. This is only reported to analytics, and doesn't filter the
 * results.
 */
function SearchFilterChips() {
  const dispatch = useAppDispatch();
  const choose = ([name = 'All']: FilterName[]) => {
    dispatch(setSearchFilter(filters[name]));
    dispatch(setIsSearching());
  };
  return (
    <View style={styles.chips}>
      <DSChipGroup
        chipData={filterNames}
        size="M"
        unselectedColor="surfaceQuinary"
        initialSelection={['All']}
        chipAlignment="flex-start"
        onChipSelectionChange={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { ...DSScreenColumn, flex: 1 },
  chips: { paddingBottom: DSGrid[12], paddingHorizontal: DSDefaultScreenHorizontalPadding },
});
