import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import type { SentMeal } from '~/domain/meal/meal-submission';
import { onConnected } from '~/platform/connection/on-connected';
import { isNotFound } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import { useMessage } from '~/shared/messages/use-message';
import { useTellUnsaved } from '~/shared/messages/use-tell-unsaved';
import type { RootState } from '~/store/root-reducer';
import { workSettled } from '~/store/slices/notifications';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/add-meal';
import '~/translations/en/app-messages';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

const { getMeal, submitMeal, updateMeal } = journalApi.endpoints;

/**
 * Checks the meals that were still being sent when the app was closed. If one hasn't arrived, offers to send
 * it again.
 */
export function UnconfirmedMeals({ meals }: { meals: readonly SentMeal[] }) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { showToast } = useMessage();
  const tellUnsaved = useTellUnsaved();

  const offer = (meal: SentMeal, isStored: boolean) =>
    tellUnsaved(t(isStored ? 'add-meal-screen.update-error-message' : 'add-meal-screen.save-error-message'), {
      anotherTry: { subject: meal.id, start: () => void send(meal, isStored) },
    });
  const send = async (meal: SentMeal, isStored: boolean) => {
    dispatch(workSettled(meal.id));
    const { error } = await (isStored
      ? dispatch(updateMeal.initiate(meal, { track: false }))
      : dispatch(submitMeal.initiate(meal, { track: false })));
    if (error) return offer(meal, isStored);
    showToast(
      isStored
        ? t('app-messages.meal-updated', { type: meal.meal_type })
        : t('meal-confirmation-screen.logged'),
    );
  };

  const look = useEffectEvent(async () => {
    const isStillUnanswered = (meal: SentMeal) => selectUnansweredMeals(getState()).includes(meal);
    for (const meal of meals) {
      // `meals` also contains those that were settled since, or that belong to a member who has logged out.
      if (!isStillUnanswered(meal)) continue;
      const look = getMeal.initiate(meal.id, { subscribe: false, forceRefetch: true });
      const { data, error } = await dispatch(look);
      // True if the backend still has the version that the member began to change. The change hasn't arrived
      // then.
      const isUnchanged = data !== undefined && data.updated_at === meal.updated_at;
      if (data && !isUnchanged) dispatch(workSettled(meal.id));
      else if (isStillUnanswered(meal) && (isUnchanged || isNotFound(error))) offer(meal, isUnchanged);
    }
  });
  useEffect(() => {
    void look();
    return onConnected(() => void look());
  }, []);
  return null;
}
