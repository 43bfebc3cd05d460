import {
  DSAccordion,
  DSBorderRadius,
  DSColorPalette,
  DSColors,
  DSGrid,
  DSLinkButton,
  DSRoundButton,
  DSRow,
  DSText,
  DSTopNavigation,
  Touchable,
} from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  useGetFoodCategoriesQuery,
  useGetRecipeCategoriesQuery,
  type BrowseCategory,
  type FoodsBrowseType,
} from '~/services/monolith/food-browse';
import { allFoodPreferences } from '~/services/recipe-service/food-preferences';
import { selectResultsShippedAtDateUTRS } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { LOCKABLE_CARDS } from './category-images';
import { FoodsCategoryPillsList } from './FoodsCategoryPillsList';

export type Diet = (typeof allFoodPreferences)[number];

interface Props {
  type: FoodsBrowseType;
  category: BrowseCategory;
  onCategorySelected: (category: BrowseCategory) => void;
  /** Only recipes can be filtered by diet. */
  diet?: Diet;
  setDiet: (diet?: Diet) => void;
}

export function FoodBrowseHeader({ type, category, onCategorySelected, diet, setDiet }: Props) {
  const navigation = useAppNavigation();
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const categories = useCategories(type);
  const filtersTitle = diet
    ? t('browse-foods.filters-button-title-with-count', { filterCount: '1' })
    : t('browse-foods.filters-button-title');

  const filterButton = (
    <DSRow style={styles.filterButton}>
      <DSText typography="p3Light">{filtersTitle}</DSText>
      <DSRoundButton
        size="m"
        variant="quinary"
        iconName={isFilterOpen ? 'CloseSmall' : 'Filter'}
        accessibilityLabel={filtersTitle}
        aria-expanded={isFilterOpen}
        onPress={() => setIsFilterOpen(!isFilterOpen)}
      />
    </DSRow>
  );
  return (
    <View style={styles.header}>
      <DSTopNavigation
        colorVariant="white"
        back={navigation.goBack}
        title={category.name}
        rightItems={type === 'recipes' ? { defaultState: { items: [{ item: filterButton }] } } : undefined}
      />
      <DSAccordion isExpanded={isFilterOpen}>
        <RecipeFilters diet={diet} setDiet={setDiet} />
      </DSAccordion>
      {categories?.length ? (
        <FoodsCategoryPillsList
          type={type}
          categories={categories}
          currentId={category.search_name}
          onClickPill={onCategorySelected}
        />
      ) : null}
    </View>
  );
}

const RecipeFilters = ({ diet, setDiet }: Pick<Props, 'diet' | 'setDiet'>) => (
  <View style={styles.filters}>
    <DSText typography="p3Light" color="textSecondary">
      {t('browse-foods.food-preference-filter-title')}
    </DSText>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.pills}
    >
      {allFoodPreferences.map((one) => (
        <DietPill
          key={one}
          diet={one}
          isSelected={one === diet}
          onPress={() => setDiet(one === diet ? undefined : one)}
        />
      ))}
    </ScrollView>
    <DSRow style={styles.foot}>
      <DSText typography="p3Light" color="textSecondary">
        {t('browse-foods.category-filter-title')}
      </DSText>
      {diet ? (
        <DSLinkButton
          size="s"
          shouldFitContainer={false}
          text={t('browse-foods.reset-button')}
          onPress={() => setDiet(undefined)}
        />
      ) : null}
    </DSRow>
  </View>
);

interface DietPillProps {
  diet: Diet;
  isSelected: boolean;
  onPress: () => void;
}

const { teal, lime, pink } = DSColorPalette.decorative;
const dietColors: Record<Diet, string> = { vegan: teal[300], vegetarian: lime[300], pescatarian: pink[300] };

const DietPill = ({ diet, isSelected, onPress }: DietPillProps) => (
  <Touchable
    accessibilityRole="button"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.pill, isSelected && { backgroundColor: dietColors[diet] }]}
  >
    <DSText typography="p3Regular" textAlign="center">
      {t(`browse-foods.food-preference.${diet}`)}
    </DSText>
  </Touchable>
);

/** Returns the categories that the member can open, or `undefined` while they load. */
function useCategories(type: FoodsBrowseType): readonly BrowseCategory[] | undefined {
  const { data: foods } = useGetFoodCategoriesQuery(undefined, { skip: type !== 'foods' });
  const { data: recipes } = useGetRecipeCategoriesQuery(undefined, { skip: type !== 'recipes' });
  const hasGutResults = useAppSelector(selectResultsShippedAtDateUTRS) !== undefined;
  if (type === 'recipes') return recipes;
  return hasGutResults ? foods : foods?.filter(({ search_name }) => !LOCKABLE_CARDS.includes(search_name));
}

const styles = StyleSheet.create({
  filterButton: { alignItems: 'center', gap: DSGrid[8] },
  filters: { gap: DSGrid[12], paddingBottom: DSGrid[12], paddingHorizontal: DSGrid[20] },
  foot: { alignItems: 'center', justifyContent: 'space-between', minHeight: DSGrid[32] },
  header: { backgroundColor: DSColors.surfacePrimary },
  pill: {
    backgroundColor: DSColors.surfaceQuinary,
    borderRadius: DSBorderRadius.full,
    justifyContent: 'center',
    minHeight: DSGrid[40],
    paddingHorizontal: DSGrid[24],
  },
  pills: { gap: DSGrid[16], paddingHorizontal: DSGrid[20] },
  // Extends the row to the edges of the screen.
  row: { marginHorizontal: -DSGrid[20] },
});
