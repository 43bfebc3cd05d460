import { useMemo } from 'react';

import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';

import { useGoToFavouriteMeals } from './use-go-to-favourite-meals';

/** What members hear of the hearts of recipes and meals. A failure to add one is always said. */
export function useRecipeMessages(showMessages: boolean) {
  const { showToast, showGenericErrorMessage } = useMessage();
  const { goToFavouriteMeals } = useGoToFavouriteMeals();
  return useMemo(() => {
    const viewAll = {
      label: t('favourites.go-to-favourites').toUpperCase(),
      action: goToFavouriteMeals,
    };
    const say = (body: string, actions?: (typeof viewAll)[]) => {
      if (showMessages) showToast(body, { actions });
    };
    return {
      sayFavourited: () => say(t('favourites.favourited-meal-message'), [viewAll]),
      sayUnfavourited: () => say(t('favourites.unfavourited-meal-message')),
      sayNotUnfavourited: () => say(t('favourites.failed-meal-unfavourite')),
      sayNotFavourited: (cause: unknown) => showGenericErrorMessage({ title: 'MyFavorites Error', cause }),
    };
  }, [showMessages, showToast, showGenericErrorMessage, goToFavouriteMeals]);
}
