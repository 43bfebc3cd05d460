import { DSChip } from 'design-system';

import { useGetRecentMealsQuery } from '~/services/journal/endpoints';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import { FoodListItemLoading } from '../recents/FoodListItemLoading';
import { RecentMealsListItem } from '../recents/RecentMealsListItem';
import { RecentsEmptyState } from '../recents/RecentsEmptyState';
import { useOnRecentMealSelected } from '../recents/use-on-recent-meal-selected';
import { useRecentMealsOption } from '../recents/use-recent-meals-option';
import { MOST_RECENTS, RecentsCard } from './RecentsCard';

const PAGE_SIZE = 15;

/** The latest meals of the type that is being logged, or of another. */
export function SearchScreenLandingRecentMeals() {
  const navigation = useSearchNavigation();
  const { selectedOption, selectedText, mealType, showOptions } = useRecentMealsOption();
  const { currentData, isFetching, refetch } = useGetRecentMealsQuery({
    limit: PAGE_SIZE,
    offset: 0,
    mealType,
  });
  const selectMeal = useOnRecentMealSelected();
  const meals = currentData?.results ?? [];
  const hasMore = meals.length > MOST_RECENTS || currentData?.pageLength === PAGE_SIZE;

  return (
    <RecentsCard
      title={t('search-screen.landing-recent-meals-title')}
      headerButton={<DSChip size="M" leftIconName="FilterSmall" text={selectedText} onPress={showOptions} />}
      onViewMore={
        hasMore ? () => navigation.push('RecentMeals', { initialFilterOption: selectedOption }) : undefined
      }
    >
      {meals.slice(0, MOST_RECENTS).map((meal) => (
        <RecentMealsListItem key={meal.id} meal={meal} onPress={selectMeal} />
      ))}
      {!currentData && isFetching ? <FoodListItemLoading /> : null}
      {!currentData && !isFetching ? <LoadFailureLine onTryAgain={refetch} /> : null}
      {currentData && meals.length === 0 ? (
        <RecentsEmptyState itemType="meals" filterOption={selectedOption} />
      ) : null}
    </RecentsCard>
  );
}
