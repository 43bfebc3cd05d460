import { analyticsService } from '~/analytics/classic/analytics-service';

interface LoggedItem {
  /** A whole dish, or a food. */
  itemType: 'recipe' | 'food';
  source?: string;
  itemId?: string;
  highCalorieCheckStatus?: string;
  recipeOrigin?: string;
  searchFilter?: string;
}

/** Reports what came into the meal, or was changed there. */
export const trackMealLoggingEvent = ({
  itemType,
  source,
  itemId,
  highCalorieCheckStatus = 'skipped',
  recipeOrigin,
  searchFilter = 'all',
}: LoggedItem) =>
  analyticsService.track({
    type: source === 'edit' ? 'item_edited' : 'item_added',
    source,
    parentType: 'meal',
    itemType,
    recipeOrigin,
    itemId,
    highCalorieCheckStatus,
    swapped: false,
    searchFilter,
  });
