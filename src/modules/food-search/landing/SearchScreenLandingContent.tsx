import { DSColors, DSGrid, DSScreenColumn } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { memo, use, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetRecentMealsQuery } from '~/services/journal/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { LoggingOnboardingTasksCard } from '~/shared/meal-logging/onboarding-tasks/LoggingOnboardingTasksCard';
import { useShowLoggingOnboardingTasks } from '~/shared/meal-logging/onboarding-tasks/use-show-logging-onboarding-tasks';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { useSearchNavigation } from '~/utils/navigation';

import { SearchScreenLandingFavouritesOptions } from './SearchScreenLandingFavouritesOptions';
import { SearchScreenLandingImportOptions } from './SearchScreenLandingImportOptions';
import { SearchScreenLandingRecentFoods } from './SearchScreenLandingRecentFoods';
import { SearchScreenLandingRecentMeals } from './SearchScreenLandingRecentMeals';

/** Shows suggestions before the member has typed a search term. */
export const SearchScreenLandingContent = memo(function SearchScreenLandingContent() {
  const { setCurrentTab } = use(SearchScreenContext);
  useEffect(() => setCurrentTab(undefined), [setCurrentTab]);
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        style={styles.ground}
        contentContainerStyle={{ paddingBottom: bottom, paddingHorizontal: DSGrid[16] }}
      >
        <LandingItems />
      </ScrollView>
      <MoreBelow ground={DSColors.surfaceSecondary} />
    </>
  );
});

/** The suggestions without a scroll view, which the parent provides. */
export function LandingItems() {
  const navigation = useSearchNavigation();
  const { showFoodsOnly } = use(SearchScreenContext);
  const recentMeals = useGetRecentMealsQuery({ limit: 15 });
  const areTasksShown = useShowLoggingOnboardingTasks('SearchScreen');
  const recentFoods = recentMeals.currentData?.results.length ? <SearchScreenLandingRecentFoods /> : null;
  return (
    <View style={styles.column}>
      {areTasksShown ? (
        <LoggingOnboardingTasksCard onPress={() => navigation.push('LoggingOnboardingTasks')} />
      ) : null}
      {showFoodsOnly ? null : <SearchScreenLandingImportOptions />}
      <SearchScreenLandingFavouritesOptions shouldShowFoodsOnly={showFoodsOnly} />
      {showFoodsOnly ? (
        <Loaded query={recentMeals} isPart>
          {() => recentFoods}
        </Loaded>
      ) : (
        <>
          <SearchScreenLandingRecentMeals />
          {recentFoods}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...DSScreenColumn, gap: DSGrid[12], paddingVertical: DSGrid[12] },
  ground: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
});
