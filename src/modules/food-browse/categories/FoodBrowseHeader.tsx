import {
  DSAccordion,
  DSChip,
  DSColors,
  DSGrid,
  DSLinkButton,
  DSRoundButton,
  DSRow,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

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
  /** Only recipes are narrowed to one. */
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
      {categories.length > 0 ? (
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
    <DSRow style={styles.chips}>
      {allFoodPreferences.map((one) => (
        <DSChip
          key={one}
          size="L"
          text={t(`browse-foods.food-preference.${one}`)}
          isSelected={one === diet}
          onPress={() => setDiet(one === diet ? undefined : one)}
        />
      ))}
    </DSRow>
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

function useCategories(type: FoodsBrowseType): readonly BrowseCategory[] {
  const { data: foods = [] } = useGetFoodCategoriesQuery(undefined, { skip: type !== 'foods' });
  const { data: recipes = [] } = useGetRecipeCategoriesQuery(undefined, { skip: type !== 'recipes' });
  const hasGutResults = useAppSelector(selectResultsShippedAtDateUTRS) !== undefined;
  if (type === 'recipes') return recipes;
  return hasGutResults ? foods : foods.filter(({ search_name }) => !LOCKABLE_CARDS.includes(search_name));
}

const styles = StyleSheet.create({
  chips: { flexWrap: 'wrap', gap: DSGrid[8] },
  filterButton: { alignItems: 'center', gap: DSGrid[8] },
  filters: { gap: DSGrid[12], paddingBottom: DSGrid[12], paddingHorizontal: DSGrid[20] },
  foot: { alignItems: 'center', justifyContent: 'space-between', minHeight: DSGrid[32] },
  header: { backgroundColor: DSColors.surfacePrimary },
});
