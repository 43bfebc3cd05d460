import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSText, FadeIn, Touchable } from 'design-system';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { isMealTypeFilter } from '~/domain/meal/edibles-filters';
import {
  useGetFoodCategoriesQuery,
  useGetRecipeCategoriesQuery,
  type BrowseCategory,
  type FoodsBrowseType,
} from '~/services/monolith/food-browse';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { useMessage } from '~/shared/messages/use-message';
import { selectResultsShippedAtDateUTRS } from '~/store/slices/auth-selectors';
import { setRecipeFilter } from '~/store/slices/browse';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { getCategoryImage, LOCKABLE_CARDS } from '../categories/category-images';

export const MealBrowse = () => (
  <BrowseCard title={t('foods.browse-dishes')} type="recipes" categories={useGetRecipeCategoriesQuery()} />
);

export const FoodBrowse = () => (
  <BrowseCard title={t('foods.browse-foods')} type="foods" categories={useGetFoodCategoriesQuery()} />
);

interface Props {
  title: string;
  type: FoodsBrowseType;
  categories: Query<readonly BrowseCategory[]>;
}

/** Shows the categories as two rows of cards, which scroll together. */
const BrowseCard = ({ title, type, categories }: Props) => (
  <View style={styles.block}>
    <DSText typography="lotaH6Regular" accessibilityRole="header" style={styles.title}>
      {title}
    </DSText>
    <Loaded query={categories} isPart placeholder={<View style={styles.rows} />}>
      {(all) => (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.columns}>
          {inTwos(all).map(([first, second], place) => (
            <FadeIn
              key={first.search_name}
              delayType="screen-item"
              mountOrder={place + 1}
              style={styles.column}
            >
              <FoodsCategoryCard category={first} type={type} />
              {second ? <FoodsCategoryCard category={second} type={type} /> : null}
            </FadeIn>
          ))}
        </ScrollView>
      )}
    </Loaded>
  </View>
);

const inTwos = <Item,>(items: readonly Item[]) =>
  items.flatMap((first, place) => (place % 2 === 0 ? [[first, items[place + 1]] as const] : []));

function FoodsCategoryCard({ category, type }: { category: BrowseCategory; type: FoodsBrowseType }) {
  const { showToast } = useMessage();
  const openCategory = useOpenCategory();
  const hasGutResults = useAppSelector(selectResultsShippedAtDateUTRS) !== undefined;
  const isLocked = !hasGutResults && LOCKABLE_CARDS.includes(category.search_name);
  const picture = getCategoryImage(category, type, isLocked);
  const sayLocked = () => showToast(t('foods.category-card.locked-card-toast-message'));
  return (
    <Touchable
      accessibilityRole="button"
      aria-hidden={isLocked}
      onPress={() => (isLocked ? sayLocked() : openCategory(category, type))}
      style={styles.card}
    >
      {picture ? (
        <Image source={picture} resizeMode="contain" style={[styles.picture, isLocked && styles.faded]} />
      ) : null}
      <DSText typography="lotaH6Regular" textAlign="center">
        {category.name}
      </DSText>
      {isLocked ? (
        <View style={styles.lock}>
          <DSIcon name="LockSquare" size="s" />
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * Returns a function that opens a category. If the search has a filter for this meal type, it opens the
 * search with this filter. Otherwise it opens a list.
 */
function useOpenCategory() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (category: BrowseCategory, type: FoodsBrowseType) => {
    const meal = category.search_name.toUpperCase().replace('-', '_');
    if (type === 'foods' || !isMealTypeFilter(meal)) {
      navigation.navigate('SearchStack', {
        screen: 'FoodBrowse',
        params: { category, type },
        flow: 'browse',
      });
      return;
    }
    dispatch(setRecipeFilter({ mealCategories: [meal] }));
    navigation.navigate('EdiblesSearch', {
      searchRequest: { filters: { nutrition: [], mealTypes: [meal], foodLists: [], category: 'recipe' } },
      analytics: { source: 'foods-tab-meal-cards' },
    });
  };
}

const CARD_HEIGHT = 100;

const styles = StyleSheet.create({
  block: { backgroundColor: DSColors.surfacePrimary, gap: DSGrid[16], paddingVertical: DSGrid[16] },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    height: CARD_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: DSGrid[8],
    width: 150,
  },
  column: { gap: DSGrid[12] },
  columns: { gap: DSGrid[12], paddingHorizontal: DSGrid[16] },
  faded: { opacity: 0.3 },
  lock: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    left: DSGrid[4],
    padding: DSGrid[6],
    position: 'absolute',
    top: DSGrid[4],
  },
  picture: { aspectRatio: 1.5, height: undefined, position: 'absolute', width: '100%' },
  rows: { height: 2 * CARD_HEIGHT + DSGrid[12] },
  title: { paddingHorizontal: DSGrid[16] },
});
