import { isToday } from 'date-fns';
import { useRef, useState } from 'react';

import type { PlainMeal } from '~/domain/meal/meal';
import { LONGEST_NAME } from '~/domain/meal/meal-submission';
import { afterInteractions } from '~/platform/deferred-work';
import type { ServerMeal } from '~/services/journal/types';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { hasExistingMealBeenEdited } from '~/shared/meal-logging/has-existing-meal-been-edited';
import { mergeMealEdit } from '~/shared/meal-logging/merge-meal-edit';
import { reapplyLaterChanges, selectSavedMeal } from '~/shared/meal-logging/saved-meal';
import { useMessage } from '~/shared/messages/use-message';
import { useTellUnsaved } from '~/shared/messages/use-tell-unsaved';
import { setAddMealToFavouritesHintState, updateViewingDate } from '~/store/slices/journal';
import { workSettled } from '~/store/slices/notifications';
import '~/translations/en/add-meal';
import '~/translations/en/app-messages';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { useAppRoute } from '~/utils/navigation';

import { reportSaveFailure, saveMeal, type Submission } from './save-meal';
import { useShouldShowAddToFavouritesHint } from './use-should-show-add-to-favourites-hint';

const TOAST_MS = 2000;

interface Options {
  /** Puts the name that is being typed into the meal. */
  commitName: () => void;
  /** Ends the editing of the meal after it was saved. */
  endEditing: () => void;
  /** Asks whether to delete the meal. */
  askToDelete: () => void;
}

/**
 * Returns the function for the save button, and its state. The function checks and saves the meal, then opens
 * the diary. If the member has left the screen or changed the meal meanwhile, they only get a message.
 */
export function useSaveMeal({ commitName, endEditing, askToDelete }: Options) {
  const { dispatch, getState, navigation } = useMealInEdit();
  const { params } = useAppRoute<'AddMeal'>();
  const { showToast } = useMessage();
  const tellUnsaved = useTellUnsaved();
  const mayHint = useShouldShowAddToFavouritesHint();
  /** The meal that is being saved. */
  const [mealBeingSaved, setMealBeingSaved] = useState<PlainMeal>();
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const answerPicker = useRef<(isConfirmed: boolean) => void>(undefined);
  const failedTry = useRef<Submission>(undefined);

  const tell = (body: string) => showToast(body, { dismissAfter: TOAST_MS });

  const letChooseTime = () =>
    new Promise<boolean>((resolve) => {
      answerPicker.current = resolve;
      setIsPickerVisible(true);
    });

  const finish = (meal: PlainMeal, mealId: string, isNew: boolean) => {
    commitName();
    if (hasExistingMealBeenEdited(meal, getState().mealLogging.meal)) dispatch(reapplyLaterChanges(meal));
    else if (navigation.isFocused()) {
      dispatch(updateViewingDate(newDateWithArgs(meal.start_at)));
      endEditing();
      navigation.navigate('HomeTabs', { screen: 'JournalScreen' });
    }
    const body = t(isNew ? 'app-messages.meal-added-to-journal' : 'app-messages.meal-updated', {
      type: meal.meal_type,
    });
    const hint = () => dispatch(setAddMealToFavouritesHintState({ step: 'showHintModal', mealId }));
    afterInteractions(() =>
      showToast(body, {
        actions: [{ label: t('app-messages.meal-close-snackbar') }],
        dismissAfter: TOAST_MS,
        // Opens the hint once this message has disappeared. Otherwise, the message would cover the hint.
        onFinish: isNew && mayHint ? hint : undefined,
      }),
    );
  };

  /** Saves the meal. Also works after the member has left the screen. */
  const store = async (submission: Submission) => {
    const { meal, saved } = submission;
    setMealBeingSaved(meal);
    dispatch(workSettled(meal.id));
    try {
      const mealId = await dispatch(saveMeal(submission));
      failedTry.current = undefined;
      finish(meal, mealId, !saved);
    } catch (cause) {
      failedTry.current = submission;
      tellUnsaved(t(saved ? 'add-meal-screen.update-error-message' : 'add-meal-screen.save-error-message'), {
        messageType: 'TOAST-TOP',
        anotherTry: navigation.isFocused()
          ? undefined
          : { subject: meal.id, start: () => void store(submission) },
      });
      reportSaveFailure(cause);
    } finally {
      setMealBeingSaved(undefined);
    }
  };

  /**
   * Whether the meal has a type and a time. If a new meal isn't from today, the member must have chosen them.
   */
  const isTimeKnown = ({ meal_type, start_at }: PlainMeal, isNew: boolean) => {
    const isChosen = getState().mealLogging.hasUpdatedMealTiming || isToday(newDateWithArgs(start_at));
    return Boolean(meal_type && start_at) && (isChosen || !isNew);
  };

  /**
   * Returns the diary's version of the meal, for comparison with the current one. Returns `undefined` for a
   * new meal.
   *
   * After a failed attempt, the server may still have saved the meal, and only the response was lost. So
   * values that the member has changed back since then have to count as changes, too.
   */
  const findSaved = (meal: PlainMeal): ServerMeal | undefined => {
    if (failedTry.current?.meal.id !== meal.id) return selectSavedMeal(meal.id)(getState());
    const { meal: tried, saved } = failedTry.current;
    return saved && { ...saved, ...mergeMealEdit({ before: meal, after: tried, stored: saved }) };
  };

  const isUnsaved = () => {
    commitName();
    const { meal } = getState().mealLogging;
    return hasExistingMealBeenEdited(mealBeingSaved ?? (meal && findSaved(meal)), meal);
  };

  const save = async () => {
    commitName();
    const { meal } = getState().mealLogging;
    const saved = meal && findSaved(meal);
    if (!meal || !hasExistingMealBeenEdited(saved, meal))
      return tell(t('add-meal-screen.not-edited-message'));
    // A saved meal without any food would have no name in the diary. So the app offers to delete it.
    if (meal.dishes.length === 0) return askToDelete();
    if ((meal.name ?? '').length > LONGEST_NAME) return tell(t('add-meal-screen.name-too-long'));
    if (!isTimeKnown(meal, !saved) && !(await letChooseTime())) return;
    const { mealLogging, currentMealSwaps } = getState();
    if (mealLogging.meal) {
      await store({
        ...mealLogging,
        meal: mealLogging.meal,
        saved,
        swaps: currentMealSwaps.currentSwaps,
        foodsTab: params?.foodsTabContextValues,
      });
    }
  };

  return {
    isOnItsWay: mealBeingSaved !== undefined,
    isUnsaved,
    save,
    timePicker: {
      isVisible: isPickerVisible,
      dismissModal: () => setIsPickerVisible(false),
      onConfirm: () => answerPicker.current?.(true),
      onCancel: () => answerPicker.current?.(false),
    },
  };
}
