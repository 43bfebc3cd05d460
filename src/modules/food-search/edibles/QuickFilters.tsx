import { DSChip, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';

import type { SearchCategory } from '~/domain/meal/edibles-filters';
import { useChosenInView } from '~/shared/filters/use-chosen-in-view';
import { selectResultsShippedAtDateUTRS } from '~/store/slices/auth-selectors';
import { selectEdiblesSearchFilters, updateSearchFilters } from '~/store/slices/edibles-search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { chosenFilters, titleOfFilter, withFilter, withoutFilter, type EdiblesFilter } from './filters';
import type { useEdiblesSearchTracking } from './use-edibles-search-tracking';

interface Props {
  selectedCategory: SearchCategory;
  trackSearchFiltersUpdated: ReturnType<typeof useEdiblesSearchTracking>['trackSearchFiltersUpdated'];
}

const quickRecipeFilters: EdiblesFilter[] = [
  'HIGH_FIBRE',
  'HIGH_PROTEIN',
  'PLANT_POWERED',
  'VEGETARIAN',
  'VEGAN',
  'LESS_THAN_30',
];
const quickFoodFilters: EdiblesFilter[] = ['HIGH_FIBRE', 'HIGH_PROTEIN', 'FERMENTED'];

/** A row with the chosen filters, some popular ones, and buttons that open all filters. */
export function QuickFilters({ selectedCategory, trackSearchFiltersUpdated }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const filters = useAppSelector(selectEdiblesSearchFilters);
  const hasResults = useAppSelector(selectResultsShippedAtDateUTRS) !== undefined;

  const chosen = chosenFilters(filters, selectedCategory);
  const row = useChosenInView(chosen);
  const quick = selectedCategory === 'food' ? quickFoodFilters : quickRecipeFilters;
  const offered: EdiblesFilter[] =
    selectedCategory === 'food' && hasResults ? [...quick, 'GUT_BOOSTERS'] : quick;

  const add = (filter: EdiblesFilter) => {
    const change = withFilter(filters, filter);
    dispatch(updateSearchFilters(change));
    trackSearchFiltersUpdated('quick_access_bar', change);
  };
  const openFilters = () => navigation.push('EdiblesSearchFilters', { selectedCategory });

  return (
    <ScrollView
      ref={row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <DSChip
        size="M"
        text={t('eatables-search.filters.filters-button')}
        leftIconName="FilterSmall"
        unselectedColor="surfaceQuinary"
        onPress={openFilters}
      />
      {chosen.map((filter) => (
        <DSChip
          key={filter}
          isSelected
          size="M"
          text={titleOfFilter(filter)}
          rightIconName="CloseSmall"
          onPress={() => dispatch(updateSearchFilters(withoutFilter(filters, filter)))}
        />
      ))}
      {offered
        .filter((filter) => !chosen.includes(filter))
        .map((filter) => (
          <DSChip
            key={filter}
            size="M"
            unselectedColor="surfaceQuinary"
            text={titleOfFilter(filter)}
            onPress={() => add(filter)}
          />
        ))}
      <DSChip size="M" text={t('eatables-search.filters.more-filters')} onPress={openFilters} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: {
    gap: DSGrid[8],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingBottom: DSGrid[4],
    paddingTop: DSGrid[16],
  },
});
