import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import type { MealSubmission } from '~/domain/meal/meal-submission';
import { onConnected } from '~/platform/connection/on-connected';
import { isNotFound } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import { useTellUnsaved } from '~/shared/messages/use-tell-unsaved';
import type { RootState } from '~/store/root-reducer';
import { workSettled } from '~/store/slices/notifications';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';

const { getMeal, submitMeal } = journalApi.endpoints;

/** Offers another try of the meals that were on their way when the app was closed, unless they have arrived. */
export function UnansweredMeals({ meals }: { meals: readonly MealSubmission[] }) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const tellUnsaved = useTellUnsaved();

  const offer = (meal: MealSubmission) =>
    tellUnsaved(t('add-meal-screen.save-error-message'), {
      anotherTry: { subject: meal.id, start: () => void send(meal) },
    });
  const send = async (meal: MealSubmission) => {
    dispatch(workSettled(meal.id));
    const { error } = await dispatch(submitMeal.initiate(meal, { track: false }));
    if (error) offer(meal);
  };

  const look = useEffectEvent(async () => {
    for (const meal of meals) {
      const look = getMeal.initiate(meal.id, { subscribe: false, forceRefetch: true });
      const { data, error } = await dispatch(look);
      const isWaiting = selectUnansweredMeals(getState()).some(({ id }) => id === meal.id);
      if (data) dispatch(workSettled(meal.id));
      else if (isWaiting && isNotFound(error)) offer(meal);
    }
  });
  useEffect(() => {
    void look();
    return onConnected(() => void look());
  }, []);
  return null;
}
