import { useMemo } from 'react';

import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { navigationRef } from '~/utils/navigation';

/** From wherever the member is by then: the toast stays while they move on. */
const goToFavouriteMeals = () =>
  navigationRef.navigate('SearchStack', { screen: 'MyRecipes', flow: 'my-favourites' }, { pop: true });

/** What members hear of the hearts of recipes and meals. A failure to add one is always said. */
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
