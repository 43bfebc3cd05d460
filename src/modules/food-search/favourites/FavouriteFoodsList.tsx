import { DSGrid, KivActivityIndicator, VerticalFlatList } from 'design-system';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Food } from '~/domain/meal/food';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { retrieveFavouriteFoods } from '~/shared/favourites/favourite-food-thunks';
import { FoodFavouriteButton } from '~/shared/favourites/FoodFavouriteButton';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import { SearchMessaging } from '~/shared/favourites/SearchMessaging';
import { FavFoodsSelectors } from '~/store/slices/favourites';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/food-search';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { useSinglePress } from '../frame/use-single-press';
import { FavouriteRow } from './FavouriteRow';
import { FavouritesEmpty } from './FavouritesEmpty';
import { useHiddenRows } from './use-hidden-rows';

interface Props {
  onPress: (food: Food) => void;
  searchTerm: string;
}

/** Capitals go before small letters. */
const byName = (one: Food, other: Food) => Number(one.name > other.name) - Number(one.name < other.name);

/** The member's favourite foods whose names hold the term. Those stored on the phone show at once. */
export function FavouriteFoodsList({ onPress, searchTerm }: Props) {
  const favourites = useAppSelector(FavFoodsSelectors.selectAll);
  const isLoading = useRefreshedFavourites();
  const pressRow = useSinglePress(onPress);
  const { isHidden, hideDuring } = useHiddenRows();
  const shown = useMemo(() => {
    const wanted = searchTerm.toLowerCase();
    return favourites
      .filter(({ id, name }) => !isHidden(id) && name.toLowerCase().includes(wanted))
      .sort(byName);
  }, [favourites, isHidden, searchTerm]);

  const renderItem = useCallback(
    ({ item }: { item: Food }) => (
      <FavouriteRow
        heart={
          <FoodFavouriteButton
            id={item.id}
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
        keyExtractor={getId}
        renderItem={renderItem}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingVertical: DSGrid[16] }}
      />
    );
  }
  if (isLoading) {
    return (
      <View style={styles.centred}>
        <KivActivityIndicator />
      </View>
    );
  }
  if (favourites.length > 0) {
    return (
      <View style={{ padding: DSGrid[16] }}>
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

/** Reads the favourites anew; true until they have come, or won't. */
function useRefreshedFavourites() {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    void dispatch(retrieveFavouriteFoods()).then(() => setIsLoading(false));
  }, [dispatch]);
  return isLoading;
}

const styles = StyleSheet.create({ centred: { flexGrow: 1, justifyContent: 'center' } });
