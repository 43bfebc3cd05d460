import { DSColors, DSScreen } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { PlainMeal } from '~/domain/meal/meal';
import type { MealType } from '~/domain/meal/meal-type';
import { showActionSheet } from '~/platform/dialogs';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { CompletedTaskContent } from '~/shared/task-screens/CompletedTaskContent';
import { HoldingPageContent } from '~/shared/task-screens/HoldingPageContent';
import { showDeleteAlert } from '~/shared/task-screens/show-delete-alert';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useEndWithTestDay } from '~/shared/task-screens/use-end-with-test-day';
import { useTaskTagLineLabel } from '~/shared/task-screens/use-task-tag-line-label';
import { deleteSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import {
  getSetMealItemString,
  getSetMealString,
  nameSetMeal,
} from '~/shared/test-programme/set-meals/set-meal-texts';
import { openSetMeal } from '~/shared/test-programme/timeline/open-journal-items';
import { useSetMealDetails, useSetMealType } from './use-set-meal-details';
import { useCheckShouldAllowEditTask } from '~/shared/test-programme/use-check-should-allow-edit-task';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/set-meals';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { getSetMealPictures } from './set-meal-pictures';
import { SetMealStory } from './SetMealStory';

/** Shows how to eat a set meal. If it is already logged, the member can also correct it. */
export function SetMealStartScreen() {
  const navigation = useAppNavigation();
  const { initialMode, holdingEnabled = true } = useAppRoute<'SetMealStart'>().params ?? {};
  const setMealType = useSetMealType();
  const { setMealToEdit, setMealConfig, isCookiesSetMeal: isCookies } = useSetMealDetails();
  const { mode } = useCalcTaskScreenMode({ initialMode, isDone: setMealToEdit !== undefined });
  const dispatch = useAppDispatch();
  const name = nameSetMeal(setMealType, isCookies);
  useEndWithTestDay(mode, name, (day) => void dispatch(openSetMeal(setMealType, day, { setMealConfig })));
  const tagLineLabel = useTaskTagLineLabel(mode);
  const meal = { type: getSetMealString(setMealType), item: getSetMealItemString(isCookies) };
  const pictures = getSetMealPictures(isCookies, setMealType);
  const openInstructions = () =>
    navigation.push('SetMealStart', { holdingEnabled: false, initialMode: mode });
  const edit = useEditSetMeal(setMealType, setMealToEdit);

  const getContent = () => {
    if (holdingEnabled && mode === TaskScreenMode.Completed && setMealToEdit?.start_at) {
      return (
        <CompletedTaskContent
          completedAt={setMealToEdit.start_at}
          image={pictures.done}
          title={name}
          editLabel={edit && t('holding-page-content.edit-task')}
          onEdit={edit}
          onReviewInstructions={openInstructions}
        />
      );
    }
    if (holdingEnabled && mode === TaskScreenMode.Preview) {
      return (
        <HoldingPageContent
          storyInformationPageProps={{
            image: pictures.start,
            title: t('set-meals.eat-and-log', { ...meal, type: meal.type.toLowerCase() }),
            tagLineLabel,
            ctaLabel: t('holding-page-content.preview-instructions'),
            ctaOnPress: openInstructions,
          }}
        />
      );
    }
    return (
      <SetMealStory isCookies={isCookies} mealType={setMealType} mode={mode} tagLineLabel={tagLineLabel} />
    );
  };
  return (
    <DSScreen scrollDisabled horizontalPadding={false}>
      {getContent()}
    </DSScreen>
  );
}

/**
 * Returns a function that offers the changes to a logged set meal, or `undefined` if the meal can't be
 * changed.
 */
function useEditSetMeal(mealType: MealType, meal: PlainMeal | undefined): (() => void) | undefined {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const isEditable = useCheckShouldAllowEditTask({ isSetMeal: true });
  if (!isEditable || !meal) return undefined;

  const markIncomplete = async () => {
    const result = await dispatch(deleteSetMeal(meal));
    analyticsService.track({ type: 'set_meal_mark_incomplete', meal_type: mealType });
    if (deleteSetMeal.fulfilled.match(result)) return navigation.popToTop();
    const body = result.payload ?? t('holding-page-content.not-reset');
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
  };
  const options = [
    {
      text: t('set-meals.edit-task-option-delete'),
      run: () => showDeleteAlert(() => void markIncomplete()),
    },
    { text: t('set-meals.edit-task-option-scan'), run: () => navigation.push('SetMealScanner') },
    {
      text: t('set-meals.edit-task-option-quantity'),
      run: () => navigation.push('SetMealQuantitySelection'),
    },
    { text: t('set-meals.edit-task-option-time'), run: () => navigation.push('SetMealTimePicker') },
  ];
  return () =>
    showActionSheet({
      options: [...options.map(({ text }) => text), t('set-meals.edit-task-option-cancel')],
      destructiveButtonIndex: options.length,
      tintColor: DSColors.textPrimary,
      onPress: (index) => options[index]?.run(),
    });
}
