import { DSChip, DSGrid, DSText, Touchable } from 'design-system';
import { use } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useChosenInView } from '~/shared/filters/use-chosen-in-view';
import { recipeFilterAnalytics } from '~/shared/recipes/recipe-filter-analytics';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { selectRecipeFilter, updateRecipeFilter } from '~/store/slices/browse';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/recipe-browse';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import { tagsOfFilter, titleOfTag, toggleTag } from './filter-tags';

const quickTags = ['HIGH_FIBRE', 'HIGH_PROTEIN', 'VEGETARIAN', 'VEGAN', 'LESS_THAN_30_MINS'];

/** A row of chips: first the selected filters, then a few others for quick access. */
export function RecipeBrowseQuickFilters() {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const { source } = use(SearchStackContext);
  const filter = useAppSelector(selectRecipeFilter);
  const selected = tagsOfFilter(filter);
  const row = useChosenInView(selected);
  const openFilters = () => navigation.push('RecipeBrowseFilters');
  const toggle = (tag: string) => {
    const change = toggleTag(filter, tag);
    dispatch(updateRecipeFilter(change));
    analyticsService.track({
      type: 'recipe_search_filter_updated',
      source,
      ...recipeFilterAnalytics({ ...filter, ...change }),
      component: 'quick_access_bar',
    });
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroller}
      contentContainerStyle={styles.chips}
    >
      <DSChip
        size="M"
        text={t('recipe-browse.filters-button')}
        leftIconName="FilterSmall"
        onPress={openFilters}
      />
      {selected.map((tag) => (
        <DSChip
          key={tag}
          size="M"
          isSelected
          text={titleOfTag(tag)}
          rightIconName="CloseSmall"
          onPress={() => toggle(tag)}
        />
      ))}
      {quickTags
        .filter((tag) => !selected.includes(tag))
        .map((tag) => (
          <DSChip key={tag} size="M" text={titleOfTag(tag)} onPress={() => toggle(tag)} />
        ))}
      <Touchable accessibilityRole="button" hitSlop={DSGrid[12]} onPress={openFilters} style={styles.more}>
        <DSText typography="p3Regular">{t('recipe-browse.more-filters')}</DSText>
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chips: { alignItems: 'center', gap: DSGrid[8], paddingHorizontal: DSGrid[16], paddingVertical: DSGrid[6] },
  more: { paddingHorizontal: DSGrid[8] },
  scroller: { flexGrow: 0 },
});
