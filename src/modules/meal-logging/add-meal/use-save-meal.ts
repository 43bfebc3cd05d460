import { isToday } from 'date-fns';
import { useRef, useState } from 'react';

import type { PlainMeal } from '~/domain/meal/meal';
import { LONGEST_NAME } from '~/domain/meal/meal-submission';
import { afterInteractions } from '~/platform/deferred-work';
import type { ServerMeal } from '~/services/journal/types';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { hasExistingMealBeenEdited } from '~/shared/meal-logging/has-existing-meal-been-edited';
import { mergeMealEdit } from '~/shared/meal-logging/merge-meal-edit';
import { goOnFrom, selectSavedMeal } from '~/shared/meal-logging/saved-meal';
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
  /** A name that is being typed belongs to the meal. */
  takeInName: () => void;
  /** The meal stands in the diary: the screen lets go of it. */
  letGo: () => void;
  /** Asks whether the meal is to go. */
  askToDelete: () => void;
}

/**
 * What the save button does: from a last look at the meal to the diary that shows it. Whoever leaves on the way, or goes
 * on with the meal, is told how it ended and stays where they are.
 */
export function useSaveMeal({ takeInName, letGo, askToDelete }: Options) {
  const { dispatch, getState, navigation } = useMealInEdit();
  const { params } = useAppRoute<'AddMeal'>();
  const { showToast } = useMessage();
  const tellUnsaved = useTellUnsaved();
  const mayHint = useShouldShowAddToFavouritesHint();
  /** The meal as it will soon stand in the diary. */
  const [onItsWay, setOnItsWay] = useState<PlainMeal>();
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
    takeInName();
    if (hasExistingMealBeenEdited(meal, getState().mealLogging.meal)) dispatch(goOnFrom(meal));
    else if (navigation.isFocused()) {
      dispatch(updateViewingDate(newDateWithArgs(meal.start_at)));
      letGo();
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
        // Earlier it would stand under this message.
        onFinish: isNew && mayHint ? hint : undefined,
      }),
    );
  };

  /** Needs the screen no more. */
  const store = async (submission: Submission) => {
    const { meal, saved } = submission;
    setOnItsWay(meal);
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
      setOnItsWay(undefined);
    }
  };

  /** A new meal of another day may still lack its time. */
  const isTimeKnown = ({ meal_type, start_at }: PlainMeal, isNew: boolean) => {
    const isChosen = getState().mealLogging.hasUpdatedMealTiming || isToday(newDateWithArgs(start_at));
    return Boolean(meal_type && start_at) && (isChosen || !isNew);
  };

  /**
   * The meal of the diary, as the member began with it. What a failed try was to change, the next one does, and what was put
   * back since is a change, too: the try may have been stored, and its answer lost.
   */
  const findSaved = (meal: PlainMeal): ServerMeal | undefined => {
    if (failedTry.current?.meal.id !== meal.id) return selectSavedMeal(meal.id)(getState());
    const { meal: tried, saved } = failedTry.current;
    return saved && { ...saved, ...mergeMealEdit({ before: meal, after: tried, stored: saved }) };
  };

  const isUnsaved = () => {
    takeInName();
    const { meal } = getState().mealLogging;
    return hasExistingMealBeenEdited(onItsWay ?? (meal && findSaved(meal)), meal);
  };

  const save = async () => {
    takeInName();
    const { meal } = getState().mealLogging;
    const saved = meal && findSaved(meal);
    if (!meal || !hasExistingMealBeenEdited(saved, meal))
      return tell(t('add-meal-screen.not-edited-message'));
    // Whoever has taken everything out of a meal of the diary wants it no more: it would stand there without a name.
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
    isOnItsWay: onItsWay !== undefined,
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
