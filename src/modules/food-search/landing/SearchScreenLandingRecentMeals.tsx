import { DSChip } from 'design-system';

import { useGetRecentMealsQuery } from '~/services/journal/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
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

/** Lists recent meals of the same type as the one being logged. The member can choose another type. */
export function SearchScreenLandingRecentMeals() {
  const navigation = useSearchNavigation();
  const { selectedOption, selectedText, mealType, showOptions } = useRecentMealsOption();
  const recentMeals = useGetRecentMealsQuery({ limit: PAGE_SIZE, offset: 0, mealType });
  const { results, pageLength } = recentMeals.currentData ?? {};
  const selectMeal = useOnRecentMealSelected();
  const hasMore = (results && results.length > MOST_RECENTS) || pageLength === PAGE_SIZE;

  return (
    <RecentsCard
      title={t('search-screen.landing-recent-meals-title')}
      headerButton={<DSChip size="M" leftIconName="FilterSmall" text={selectedText} onPress={showOptions} />}
      onViewMore={
        hasMore ? () => navigation.push('RecentMeals', { initialFilterOption: selectedOption }) : undefined
      }
    >
      <Loaded query={recentMeals} isPart placeholder={<FoodListItemLoading />}>
        {({ results: meals }) =>
          meals.length === 0 ? (
            <RecentsEmptyState itemType="meals" filterOption={selectedOption} />
          ) : (
            meals
              .slice(0, MOST_RECENTS)
              .map((meal) => <RecentMealsListItem key={meal.id} meal={meal} onPress={selectMeal} />)
          )
        }
      </Loaded>
    </RecentsCard>
  );
}
