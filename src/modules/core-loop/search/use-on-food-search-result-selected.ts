import { useCallback } from 'react';

import { ResultType } from '~/domain/meal/edibles-filters';
import { usePublishSearchResultSelectedEventMutation } from '~/services/edibles-search/endpoints';
import type { Edible } from '~/services/edibles-search/types';
import { ConfirmNavigationType, useNavigateToConfirm } from '~/shared/photo-capture/use-navigate-to-confirm';
import { getUserCountryLocale } from '~/translations/locale';
import { uuid } from '~/utils/uuid';

/**
 * Returns a function that opens the confirm screen with the chosen food, where the member sets its quantity.
 */
export function useOnFoodSearchResultSelected(searchId: string | undefined) {
  const navigateToConfirm = useNavigateToConfirm();
  const [publishSelection] = usePublishSearchResultSelectedEventMutation();

  return useCallback(
    ({ id, type, title, photoUrl, score }: Edible, selected_index: number) => {
      if (type !== ResultType.Food) return;
      void publishSelection({
        country: getUserCountryLocale(),
        searchResultSelectedDto: { search_id: searchId, selected_index, selected_food_id: id },
      });
      const ingredient = {
        id,
        servingId: uuid(),
        name: title,
        imageUrl: photoUrl,
        score: score ?? undefined,
      };
      navigateToConfirm({ type: ConfirmNavigationType.Edit, data: { ingredient } });
    },
    [navigateToConfirm, publishSelection, searchId],
  );
}
