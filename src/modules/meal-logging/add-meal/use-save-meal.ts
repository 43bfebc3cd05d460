import { isToday } from 'date-fns';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { afterInteractions } from '~/platform/deferred-work';
import type { ServerMeal } from '~/services/journal/types';
import { hasExistingMealBeenEdited } from '~/shared/meal-logging/has-existing-meal-been-edited';
import { useShouldShowAddToFavouritesHint } from './use-should-show-add-to-favourites-hint';
import { useMessage } from '~/shared/messages/use-message';
import type { RootState } from '~/store/root-reducer';
import { setAddMealToFavouritesHintState } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/add-meal';
import '~/translations/en/app-messages';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { reportSaveFailure, saveMeal } from './save-meal';
import { findSavedMeal } from './saved-meal';

const TOAST_MS = 2000;
const LONGEST_NAME = 128;

interface Options {
  /** A name that is being typed belongs to the meal. */
  takeInName: () => void;
  /** The meal stands in the diary: the screen lets go of it. */
  onSaved: () => void;
}

/** What the save button does: from a last look at the meal to the diary that shows it. */
export function useSaveMeal({ takeInName, onSaved }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'AddMeal'>();
  const { getState } = useStore<RootState>();
  const { showToast } = useMessage();
  const mayHint = useShouldShowAddToFavouritesHint();
  const isSaving = useRef(false);
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const answerPicker = useRef<(isConfirmed: boolean) => void>(undefined);

  const tell = (body: string, messageType: 'TOAST' | 'TOAST-TOP' = 'TOAST') =>
    showToast(body, { messageType, dismissAfter: TOAST_MS });

  const letChooseTime = () =>
    new Promise<boolean>((resolve) => {
      answerPicker.current = resolve;
      setIsPickerVisible(true);
    });

  const finish = (mealId: string, mealType: string | undefined, isNew: boolean) => {
    const isInView = navigation.isFocused();
    onSaved();
    // Whoever has gone elsewhere meanwhile, say by a link, stays there.
    if (isInView) navigation.navigate('HomeTabs', { screen: 'JournalScreen' });
    const body = t(isNew ? 'app-messages.meal-added-to-journal' : 'app-messages.meal-updated', {
      type: mealType,
    });
    const hint = () => dispatch(setAddMealToFavouritesHintState({ step: 'showHintModal', mealId }));
    afterInteractions(() =>
      showToast(body, {
        actions: [{ label: t('app-messages.meal-close-snackbar') }],
        dismissAfter: TOAST_MS,
        // Earlier it would stand under this message.
        onFinish: isNew && mayHint ? hint : undefined,
      }),
    );
  };

  const save = async () => {
    takeInName();
    const { meal, hasUpdatedMealTiming } = getState().mealLogging;
    if (!meal) return tell(t('add-meal-screen.not-edited-message'));
    let saved: ServerMeal | undefined;
    try {
      saved = await dispatch(findSavedMeal(meal.id));
      if (!hasExistingMealBeenEdited(saved, meal)) return tell(t('add-meal-screen.not-edited-message'));
      if ((meal.name ?? '').length > LONGEST_NAME) return tell(t('add-meal-screen.name-too-long'));
      const isTimeKnown =
        meal.meal_type &&
        meal.start_at &&
        (saved || hasUpdatedMealTiming || isToday(newDateWithArgs(meal.start_at)));
      if (!isTimeKnown && !(await letChooseTime())) return;
      const mealId = await dispatch(saveMeal({ saved, foodsTab: params?.foodsTabContextValues }));
      finish(mealId, getState().mealLogging.meal?.meal_type, !saved);
    } catch (cause) {
      tell(
        t(saved ? 'add-meal-screen.update-error-message' : 'add-meal-screen.save-error-message'),
        'TOAST-TOP',
      );
      reportSaveFailure(cause);
    }
  };

  return {
    /** Leaving now would lose the meal if it can't be stored, and couldn't take it back if it can. */
    isSaving: () => isSaving.current,
    async save() {
      if (isSaving.current) return;
      isSaving.current = true;
      await save();
      isSaving.current = false;
    },
    timePicker: {
      isVisible: isPickerVisible,
      dismissModal: () => setIsPickerVisible(false),
      onConfirm: () => answerPicker.current?.(true),
      onCancel: () => answerPicker.current?.(false),
    },
  };
}
