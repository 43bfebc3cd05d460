import { analyticsService } from '~/analytics/classic/analytics-service';

export const trackPhotoAttached = (source: 'favourite_meal' | 'journal_meal') =>
  analyticsService.track({ type: 'meal_photo_attached', source });
