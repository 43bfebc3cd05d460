import { useRef } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { share } from '~/platform/share';
import type { Plan } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import type { RootState } from '~/store/root-reducer';
import { selectCheckedItemsAllView } from '~/store/slices/shopping-list';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

import { countItems, getAmount, type ShoppingListIngredient } from './ingredients';

/** Returns a function that shares the ingredients that aren't ticked, one per line. */
export function useShareShoppingList(ingredients: ShoppingListIngredient[], plan: Plan | undefined) {
  const { getState } = useStore<RootState>();
  const { showToast } = useMessage();
  const isOpen = useRef(false);
  return async () => {
    analyticsService.track({ type: 'shopping_list_share_tapped', ...countItems(plan, ingredients) });
    if (isOpen.current || !plan) return;
    isOpen.current = true;
    const ticked = selectCheckedItemsAllView(getState());
    const message = ingredients
      .filter(({ key }) => !ticked[key])
      .map((ingredient) => `${ingredient.foodName}, ${getAmount(ingredient)}`)
      .join('\n');
    try {
      await share({ title: t('planning.shopping-list.share.modal-title'), message });
    } catch {
      showToast(t('planning.shopping-list.share.error'));
    }
    isOpen.current = false;
  };
}
