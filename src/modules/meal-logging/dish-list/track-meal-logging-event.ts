import { analyticsService } from '~/analytics/classic/analytics-service';

interface LoggedItem {
  /** Whole dishes count as `recipe`. */
  itemType: 'recipe' | 'food';
  source?: string;
  itemId?: string;
  highCalorieCheckStatus?: string;
  recipeOrigin?: string;
  searchFilter?: string;
}

/** Tracks that an item was added to the meal, or changed in it. */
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
