import { useMemo } from 'react';

import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { navigationRef } from '~/utils/navigation';

/** Works from any screen, because the member may move on while the toast is visible. */
const goToFavouriteMeals = () =>
  navigationRef.navigate('SearchStack', { screen: 'MyRecipes', flow: 'my-favourites' }, { pop: true });

/**
 * Returns functions that show messages about favourite recipes and meals. If `showMessages` is false, only a
 * failure to add a favourite is shown.
 */
export function useRecipeMessages(showMessages: boolean) {
  const { showToast, showGenericErrorMessage } = useMessage();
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
  }, [showMessages, showToast, showGenericErrorMessage]);
}
