import { DSGrid, VerticalFlatList } from 'design-system';
import { OPENS_ONCE_IN_MS, useFirstPress } from 'design-system/base/use-first-press';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Food } from '~/domain/meal/food';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { retrieveFavouriteFoods } from '~/shared/favourites/favourite-food-thunks';
import { FoodFavouriteButton } from '~/shared/favourites/FoodFavouriteButton';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import { SearchMessaging } from '../SearchMessaging';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { useNetworkErrorMessage } from '~/shared/messages/use-message';
import { FavFoodsSelectors } from '~/store/slices/favourites';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/food-search';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { useSecondChance } from 'design-system/base/second-chance';

import { FavouriteRow } from './FavouriteRow';
import { FavouritesEmpty } from './FavouritesEmpty';
import { useHiddenRows } from './use-hidden-rows';

interface Props {
  onPress: (food: Food) => void;
  searchTerm: string;
}

/** Upper case comes before lower case. */
const byName = (one: Food, other: Food) => Number(one.name > other.name) - Number(one.name < other.name);

const isCalled = (term: string) => {
  const wanted = term.toLowerCase();
  return ({ name }: Food) => name.toLowerCase().includes(wanted);
};

/**
 * Lists the favourite foods whose name contains `searchTerm`. Foods that are already in the store are shown
 * before the server responds.
 */
export function FavouriteFoodsList(props: Props) {
  const query = useFavouriteFoods();
  // While the foods load, a match may still arrive. Until then, shows the loader and not "nothing found".
  const isAwaited = query.isFetching && !query.currentData?.some(isCalled(props.searchTerm));
  return (
    <Loaded query={isAwaited ? { ...query, currentData: undefined } : query}>
      {(foods) => <Rows foods={foods} {...props} />}
    </Loaded>
  );
}

function Rows({ foods, onPress, searchTerm }: Props & { foods: readonly Food[] }) {
  const pressRow = useFirstPress(onPress, OPENS_ONCE_IN_MS);
  const { isHidden, hideDuring } = useHiddenRows();
  const shown = useMemo(
    () =>
      foods
        .filter(isCalled(searchTerm))
        .filter(({ id }) => !isHidden(id))
        .sort(byName),
    [foods, isHidden, searchTerm],
  );

  const renderItem = useCallback(
    ({ item }: { item: Food }) => (
      <FavouriteRow
        itemId={item.id}
        heart={
          <FoodFavouriteButton
            key={item.id}
            id={item.id}
            itemName={item.name}
            source="favourites_list"
            onSetIsFavourite={(_, change) => hideDuring(item.id, change)}
          />
        }
      >
        <SearchFoodListItem
          name={item.name}
          imageUrl={photoUrls(item)}
          score={item.score}
          scoreConfidence={item.food_confidence}
          onPress={() => pressRow(item)}
        />
      </FavouriteRow>
    ),
    [pressRow, hideDuring],
  );

  if (shown.length > 0) {
    return (
      <VerticalFlatList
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
  if (foods.length > 0 && searchTerm) {
    return (
      <View style={styles.message}>
        <SearchMessaging>{t('search-screen.no-results')}</SearchMessaging>
      </View>
    );
  }
  return (
    <FavouritesEmpty
      title={t('favourites.empty-title-foods')}
      subtitle={t('favourites.empty-subtitle-foods')}
    />
  );
}

const getId = ({ id }: Food) => id;

/** Returns the favourites from the store, and loads them again from the server. */
function useFavouriteFoods(): Query<readonly Food[]> {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  const known = useAppSelector(FavFoodsSelectors.selectAll);
  const [status, setStatus] = useState<'loading' | 'complete' | 'failed'>('loading');
  const read = useCallback(
    () =>
      dispatch(retrieveFavouriteFoods()).then((outcome) => {
        const isRead = retrieveFavouriteFoods.fulfilled.match(outcome);
        setStatus(isRead ? 'complete' : 'failed');
        // A retry can also run while another screen is open.
        if (!isRead && navigation.isFocused()) displayNetworkErrorMessage();
      }),
    [dispatch, navigation, displayNetworkErrorMessage],
  );
  useEffect(() => void read(), [read]);

  const refetch = () => {
    setStatus('loading');
    void read();
  };
  const hasFailed = status === 'failed';
  useSecondChance(hasFailed, refetch);
  return {
    currentData: status === 'complete' || known.length > 0 ? known : undefined,
    isFetching: status === 'loading',
    error: hasFailed || undefined,
    refetch,
  };
}

const styles = StyleSheet.create({
  list: { paddingVertical: DSGrid[16] },
  message: { padding: DSGrid[16] },
});
