import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { favouriteHintModalSeen } from '~/store/slices/diet-assessment';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/diet-assessment';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const REST_MS = 6000;

/**
 * Explains how to add meals to the favourites, once the member has been on the meals page for a few seconds.
 * The message appears on each visit until the member closes it with its button.
 */
export function useFavouritesHint(isAtMeals: boolean) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { openModal } = useAppModal();
  const isFocused = useIsFocused();
  const isToBeGiven = useAppSelector((state) => state.dietAssessment.showFavouriteHintModal);

  const open = useEffectEvent(() => {
    if (!isToBeGiven || !navigation.isFocused()) return;
    openModal({
      type: 'ADD_MEAL_TO_FAVOURITES_HINT',
      modalContent: {
        title: t('diet-assessment.diet-assessment-add-to-favourites-hint.title'),
        body: t('diet-assessment.diet-assessment-add-to-favourites-hint.body'),
        ctaText: t('diet-assessment.diet-assessment-add-to-favourites-hint.cta'),
      },
      modalCallbacks: { onPress: () => dispatch(favouriteHintModalSeen()) },
    });
  });
  const isWaiting = isAtMeals && isFocused && isToBeGiven;
  useEffect(() => {
    // The timer isn't cleared: the message also opens if the member has turned the page by then.
    if (isWaiting) setTimeout(() => open(), REST_MS);
  }, [isWaiting]);
}
