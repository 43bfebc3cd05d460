import { DSDivider, DSScreen, DSScreenColumn, DSTabs, useStickyNavScrollHandler } from 'design-system';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { SearchCategory } from '~/domain/meal/edibles-filters';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

import { QuickFilters } from './QuickFilters';
import { SearchBar } from './SearchBar';
import { SearchResultList } from './SearchResultList';
import { useEdiblesSearch } from './use-edibles-search';
import { useEdiblesSearchTracking } from './use-edibles-search-tracking';

/**
 * Searches for foods and recipes together. The member opens a result, or passes it to the screen that opened
 * the search.
 */
export function EdiblesSearchScreen() {
  const { searchRequest, analytics, hideSearchTabs, hideQuickFilters, rightActionButton } =
    useAppRoute<'EdiblesSearch'>().params;
  const search = useEdiblesSearch({ initialSearchRequest: searchRequest });
  const { trackSearchFiltersUpdated } = useEdiblesSearchTracking();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();

  const entrypoint = analytics.source;
  useEffect(() => analyticsService.track({ type: 'edibles_search_entered', entrypoint }), [entrypoint]);
  const reportFirstFilters = useEffectEvent(() => {
    if (searchRequest?.filters) trackSearchFiltersUpdated('initial_load', searchRequest.filters);
  });
  useEffect(() => reportFirstFilters(), []);

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      headerBackgroundColor="surfacePrimary"
      scrollDisabled
      horizontalPadding={false}
      keyboardAvoidingBehavior="height"
      scrollY={scrollY}
      stickyHeader={
        <>
          <SearchBar initialSearch={searchRequest?.searchTerm ?? ''} scrollY={scrollY} />
          {hideSearchTabs ? null : (
            <SearchTabbedHeader
              initialActiveCategory={searchRequest?.filters?.category ?? SearchCategory.All}
              setActiveCategory={search.setSelectedCategory}
            />
          )}
          {hideQuickFilters ? null : (
            <QuickFilters
              selectedCategory={search.appliedFilters.category}
              trackSearchFiltersUpdated={trackSearchFiltersUpdated}
            />
          )}
        </>
      }
    >
      <View style={styles.column}>
        <SearchResultList
          search={search}
          scrollHandler={scrollHandler}
          rightActionButton={rightActionButton}
        />
      </View>
    </DSScreen>
  );
}

const categories = Object.values(SearchCategory);

interface SearchTabbedHeaderProps {
  initialActiveCategory: SearchCategory;
  setActiveCategory: (category: SearchCategory) => void;
}

function SearchTabbedHeader({ initialActiveCategory, setActiveCategory }: SearchTabbedHeaderProps) {
  const tabs = useMemo(
    () =>
      categories.map((category) => ({ title: t(`foods.filtered-combined-search.categories.${category}`) })),
    [],
  );
  return (
    <View>
      <DSTabs
        tabs={tabs}
        initialIndex={categories.indexOf(initialActiveCategory)}
        isScrollable={false}
        onTabChange={(index) => setActiveCategory(categories[index]!)}
      />
      <DSDivider />
    </View>
  );
}

const styles = StyleSheet.create({ column: { ...DSScreenColumn, flex: 1 } });
