import { useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { share } from '~/platform/share';
import type { ServerMeal } from '~/services/journal/types';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { getUrlFromDeepLink } from '~/utils/deep-links';
import { formatDateLocale } from '~/utils/format-dates';

/** Returns what sends others the link to a meal. A second press while the phone asks to whom does nothing. */
export function useShareMeal(meal: ServerMeal | undefined) {
  const { addMessage } = useMessage();
  const isSharing = useRef(false);

  return async () => {
    if (isSharing.current || !meal) return;
    isSharing.current = true;
    try {
      const result = await share({
        title: meal.name ?? '',
        message: t('add-meal-screen.meal-sharing-shared-message', {
          weekday: formatDateLocale(newDateWithArgs(meal.start_at), 'EEEE'),
          mealType: meal.meal_type?.toLowerCase(),
        }),
        link: getUrlFromDeepLink({ path: 'open-meal', id: meal.id }),
      });
      if (result === 'shared')
        analyticsService.track({ type: 'item_shared', item_type: 'meal', category: meal.meal_type });
    } catch {
      addMessage({ messageType: 'TOAST', message: { body: t('add-meal-screen.meal-sharing-error') } });
    } finally {
      isSharing.current = false;
    }
  };
}
