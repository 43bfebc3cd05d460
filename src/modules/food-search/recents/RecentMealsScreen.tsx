import { DSGrid, DSRoundButton, VerticalFlatList } from 'design-system';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useLazyGetRecentMealsQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { Loaded } from '~/shared/lists/Loaded';
import { NextPage } from '~/shared/lists/NextPage';
import { usePages } from '~/shared/lists/use-pages';
import { getMealName } from '~/shared/meal-logging/meal-titles';
import '~/translations/en/add-meal';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

import { useSearchTerm } from '../frame/use-search-term';
import { RecentMealsListItem } from './RecentMealsListItem';
import { RecentsEmptyState } from './RecentsEmptyState';
import { RecentsScreenFrame } from './RecentsScreenFrame';
import { useOnRecentMealSelected } from './use-on-recent-meal-selected';
import { useRecentMealsOption } from './use-recent-meals-option';

const PAGE_SIZE = 20;
const MOST_SHOWN = 200;

/** Lists the member's recent meals, and loads more while they scroll. */
export function RecentMealsScreen() {
  const { initialFilterOption = 'all' } = useAppRoute<'RecentMeals'>().params ?? {};
  const { selectedOption, mealType, showOptions } = useRecentMealsOption(initialFilterOption);
  const term = useSearchTerm().toLowerCase();
  const pages = useRecentMealPages(mealType, term !== '');
  const selectMeal = useOnRecentMealSelected();

  return (
    <RecentsScreenFrame
      kind="recent-meals"
      title={t('recent-meals-screen.title', {
        mealType: t(`add-meal-screen.meal-type-plural.${selectedOption}`),
      })}
      rightItem={
        <DSRoundButton
          variant="quinary"
          size="m"
          iconName="FilterSmall"
          accessibilityLabel={t('recent-meals-screen.meal-type-filter.accessibility-label')}
          accessibilityHint={t('recent-meals-screen.meal-type-filter.accessibility-hint')}
          onPress={showOptions}
        />
      }
    >
      <Loaded query={pages}>
        {(meals) => (
          <VerticalFlatList
            data={meals.filter((meal) => getMealName(meal).toLowerCase().includes(term)).slice(0, MOST_SHOWN)}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <RecentMealsListItem meal={item} onPress={selectMeal} />}
            onEndReached={pages.fetchNextPage}
            onEndReachedThreshold={0.5}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ padding: DSGrid[16] }}
            ListEmptyComponent={
              pages.hasFetchedAll && !pages.nextPageError ? (
                <RecentsEmptyState
                  itemType="meals"
                  filterOption={selectedOption}
                  isSearchActive={term !== ''}
                />
              ) : null
            }
            ListFooterComponent={<NextPage pages={pages} />}
          />
        )}
      </Loaded>
    </RecentsScreenFrame>
  );
}

function useRecentMealPages(mealType: string | undefined, isSearching: boolean) {
  const [getPage] = useLazyGetRecentMealsQuery({ selectFromResult: () => ({}) });
  return usePages<ServerMeal>({
    search: mealType ?? 'all',
    // If few meals match the search, all pages are loaded one after another. This waits between them.
    pause: isSearching ? 500 : 0,
    async fetchPage(page) {
      const request = { limit: PAGE_SIZE, offset: page * PAGE_SIZE, mealType };
      const { results, pageLength } = await getPage(request, true).unwrap();
      return { items: results, isLast: pageLength < PAGE_SIZE };
    },
    onFailure: sentryService.reportAs({ title: 'FoodSearch Error' }),
  });
}
