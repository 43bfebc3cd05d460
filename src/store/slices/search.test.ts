import {
  ediblesSearchSlice,
  selectEdiblesSearchClear,
  selectIsSearchInitialised,
  selectSearchFiltersCountForCategory,
  setInitialisedState,
  updateSearchFilters,
  type EdiblesSearchFilters,
} from './edibles-search';
import { addFavFood, favouritesSlice, FavFoodsSelectors, setFavFoods } from './favourites';
import {
  rawIsSearching,
  searchSlice,
  selectSearchTermExists,
  selectShouldSearchResultsFetch,
  setRecentSearches,
  setSearchTerm,
  type EatableSearchResult,
} from './search';

describe('the Classic search', () => {
  const picked = (id: string): EatableSearchResult => ({
    id,
    name: id,
    nutrition_verified: false,
    photos: [],
    result_type: 'food',
  });
  const pick = (...ids: string[]) =>
    ids
      .map((id) => setRecentSearches(picked(id)))
      .reduce(searchSlice.reducer, searchSlice.getInitialState())
      .recentSearches.map(({ id }) => id);

  it('remembers the last ten picks without duplicates', () => {
    expect(pick('a', 'b', 'a')).toEqual(['a', 'b']);
    expect(pick(...'abcdefghijk')).toEqual([...'kjihgfedcb']);
  });

  it.each([
    ['', false, false, false],
    ['  ', true, false, false],
    ['ab ', true, false, true],
    ['abc', true, true, true],
  ])(
    'given %j, knows whether there is a term and whether to search for it',
    (term, exists, fetches, isSearching) => {
      const search = searchSlice.reducer(undefined, setSearchTerm(term));
      expect([
        selectSearchTermExists({ search }),
        selectShouldSearchResultsFetch({ search }),
        rawIsSearching({ search }),
      ]).toEqual([exists, fetches, isSearching]);
    },
  );
});

describe('the edibles search', () => {
  const searching = (filters: Partial<EdiblesSearchFilters>, searchTerm?: string) => ({
    ediblesSearch: ediblesSearchSlice.reducer(undefined, setInitialisedState({ filters, searchTerm })),
  });

  it('counts the filters that a category shows', () => {
    const state = searching({
      nutrition: ['GUT_BOOSTERS', 'HIGH_PROTEIN'],
      diet: 'VEGAN',
      foodLists: ['KIV_ESSENTIALS'],
    });
    const counts = (['food', 'recipe', 'all'] as const).map((category) =>
      selectSearchFiltersCountForCategory(state, category),
    );
    expect(counts).toEqual([3, 2, 4]);
  });

  it('is clear if only a category is selected', () => {
    const clear = [searching({ category: 'recipe' }), searching({ diet: 'VEGAN' }), searching({}, 'soup')];
    expect(clear.map(selectEdiblesSearchClear)).toEqual([true, false, false]);
  });

  it('recognises the request that opened it until the filters change', () => {
    const request = { filters: { foodLists: ['KIV_ESSENTIALS' as const] } };
    const state = searching(request.filters);
    expect(selectIsSearchInitialised(request)(state)).toBe(true);
    expect(selectIsSearchInitialised({})(state)).toBe(false);
    const changed = ediblesSearchSlice.reducer(state.ediblesSearch, updateSearchFilters({ diet: 'VEGAN' }));
    expect(changed.searchFilters.foodLists).toEqual(['KIV_ESSENTIALS']);
    expect(selectIsSearchInitialised(request)({ ediblesSearch: changed })).toBe(false);
  });
});

it('sorts favourite foods by id as text, and merges new fields into a known food', () => {
  const foods = ['9', '10'].map((id) => ({ id, name: `Food ${id}`, brand_name: 'Farm' }));
  const favourites = [setFavFoods(foods), addFavFood({ id: '9', name: 'Oats' })].reduce(
    favouritesSlice.reducer,
    favouritesSlice.getInitialState(),
  );
  expect(FavFoodsSelectors.selectAll({ favourites })).toEqual([
    foods[1],
    { id: '9', name: 'Oats', brand_name: 'Farm' },
  ]);
});
