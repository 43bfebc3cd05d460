import type { ServerMeal } from '~/services/journal/types';
import { useShareItem } from '~/shared/dialogs/use-share-item';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { getUrlFromDeepLink } from '~/utils/deep-links';
import { formatDateLocale } from '~/utils/format-dates';

/** Returns a function that shares a link to the meal. */
export function useShareMeal(meal: ServerMeal | undefined) {
  const shareItem = useShareItem();
  return async () => {
    if (!meal) return;
    await shareItem({
      content: {
        title: meal.name ?? '',
        message: t('add-meal-screen.meal-sharing-shared-message', {
          weekday: formatDateLocale(newDateWithArgs(meal.start_at), 'EEEE'),
          mealType: meal.meal_type?.toLowerCase(),
        }),
        link: getUrlFromDeepLink({ path: 'open-meal', id: meal.id }),
      },
      facts: { item_type: 'meal', category: meal.meal_type },
      errorText: t('add-meal-screen.meal-sharing-error'),
    });
  };
}
