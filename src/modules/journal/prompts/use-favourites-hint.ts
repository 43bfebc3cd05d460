import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import {
  incrementAddMealToFavouritesHintShownCount,
  setAddMealToFavouritesHintState,
} from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/journal-notes';
import { t } from '~/translations/i18n';

/**
 * After a meal was saved, explains that the member can swipe it to add it to their favourites. Once they have
 * closed this hint, the meal's row opens to show it.
 */
export function useFavouritesHint() {
  const dispatch = useAppDispatch();
  const { openModal } = useAppModal();
  const mealId = useAppSelector(({ journal: { addMealToFavouritesHintState: hint } }) =>
    hint?.step === 'showHintModal' ? hint.mealId : undefined,
  );
  useFocusEffect(
    useCallback(() => {
      if (!mealId) return;
      dispatch(setAddMealToFavouritesHintState(undefined));
      openModal({
        type: 'ADD_MEAL_TO_FAVOURITES_HINT',
        modalContent: {
          title: t('add-to-favourites-hint.title'),
          body: t('add-to-favourites-hint.body'),
          ctaText: t('add-to-favourites-hint.cta'),
        },
        modalCallbacks: {
          onPress: () =>
            requestAnimationFrame(() => {
              dispatch(setAddMealToFavouritesHintState({ step: 'peekSwipeActions', mealId }));
              dispatch(incrementAddMealToFavouritesHintShownCount());
            }),
        },
      });
    }, [dispatch, mealId, openModal]),
  );
}
