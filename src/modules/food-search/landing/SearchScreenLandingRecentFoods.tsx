import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import { RecentsEmptyState } from '../recents/RecentsEmptyState';
import { RecentsList } from '../recents/RecentsList';
import { useRecentFoods } from '../recents/use-recent-foods';
import { MOST_RECENTS, RecentsCard } from './RecentsCard';

export function SearchScreenLandingRecentFoods() {
  const navigation = useSearchNavigation();
  const selectFood = useOnFoodSelected();
  const { currentData: recentFoods } = useRecentFoods();
  if (!recentFoods) return null;
  if (recentFoods.length === 0) {
    return (
      <RecentsCard>
        <RecentsEmptyState itemType="foods" />
      </RecentsCard>
    );
  }
  return (
    <RecentsCard
      title={t('search-screen.landing-recent-foods-title')}
      onViewMore={recentFoods.length > MOST_RECENTS ? () => navigation.push('RecentFoods') : undefined}
    >
      <RecentsList
        foods={recentFoods.slice(0, MOST_RECENTS)}
        onFoodSelected={(food) => selectFood(food, 'recents')}
      />
    </RecentsCard>
  );
}
