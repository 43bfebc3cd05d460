import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { skipToken } from '@reduxjs/toolkit/query';
import { DSColors, DSGrid, DSScreenColumn, FadeIn } from 'design-system';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import type { MealScore, NutritionRecord } from '~/domain/meal/meal-score';
import { afterInteractions } from '~/platform/deferred-work';
import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { useGetMealQuery } from '~/services/journal/endpoints';
import { useDiscardAlert } from '~/shared/dialogs/use-discard-alert';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { hasExistingMealBeenEdited } from '~/shared/meal-logging/has-existing-meal-been-edited';
import { scoreMealInEdit } from '~/shared/meal-logging/score-meal';
import { useDeleteMeal } from '~/shared/meal-logging/use-delete-meal';
import { useIsInTestingPhase } from '~/shared/meal-logging/use-is-in-testing-phase';
import { useMealPhotoSource } from '~/shared/meal-logging/use-meal-photo-source';
import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import { OnPicture, PictureScreen, useScreenPicture } from '~/shared/photo-sources/PictureScreen';
import { AnimatedScore } from '~/shared/scores/AnimatedScore';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { onResetDishQuantityState } from '~/store/slices/confirmable-quantity-modal';
import { resetSwaps } from '~/store/slices/current-meal-swaps';
import {
  onModifyingDishReset,
  onModifyingDishStart,
  resetMealLogging,
  resetMealLoggingExceptTiming,
  setMealScore,
  useMealLoggingState,
} from '~/store/slices/meal-logging';
import { letterDiscarded } from '~/store/slices/outbox';
import { useAppSelector } from '~/store/store';
import { useAppRoute } from '~/utils/navigation';

import { ComposableDishList, type OnAddItemIntended } from '../dish-list/ComposableDishList';
import { AddMealBottomView } from './AddMealBottomView';
import { AddMealCTA } from './AddMealCTA';
import { AddMealFeedback } from './AddMealFeedback';
import { AddMealTiming } from './AddMealTiming';
import { AddMealTopNavigation } from './AddMealTopNavigation';
import type { MealNameHandle } from './DishNameInput';
import { MealResponses } from './MealResponses';
import { useSaveMeal } from './use-save-meal';

/** Height of the part of the picture that the content covers. */
const HIDDEN_BY_CONTENT = 200;
const FEEDBACK_SCROLL_MS = 200;
const DELETED_TOAST_MS = 3000;

/** Lets the member put together and save a new meal, or change one from the diary. */
export function AddMealScreen() {
  const { dispatch, navigation } = useMealInEdit();
  const { params } = useAppRoute<'AddMeal'>();
  const { resetMealTimeOnDismiss = false, importingSharedMeal = false, isPhotoLogging } = params ?? {};
  const { meal, score } = useMealLoggingState();
  const { currentData: saved } = useGetMealQuery(meal?.id ?? skipToken);
  const canScoreFood = useAppSelector(selectShouldShowFoodScores);
  const isInTestingPhase = useIsInTestingPhase();
  const name = useRef<MealNameHandle>(null);
  const scroller = useRef<ScrollView>(null);
  const picture = useScreenPicture(useMealPhotoSource(meal));

  useMealScoring(canScoreFood);
  useEndOfAbandonedSwap();

  const letGo = useLettingGo();
  const commitName = () => name.current?.commitTypedName();
  const deleteMeal = useDeleteMeal({
    onDeleted() {
      letGo(resetMealLogging());
      navigation.goBack();
    },
    dismissAfter: DELETED_TOAST_MS,
  });
  const askToDelete = () => meal && deleteMeal(meal, score?.score);
  const saving = useSaveMeal({ commitName, endEditing: () => letGo(resetMealLogging()), askToDelete });
  const leave = () => {
    letGo(resetMealTimeOnDismiss ? resetMealLogging() : resetMealLoggingExceptTiming());
    navigation.goBack();
  };
  const askToDiscard = useDiscardAlert(leave);
  useUnsavedWork(saving.isUnsaved);
  const goBack = () => {
    if (saving.isUnsaved()) askToDiscard();
    else leave();
  };
  useHardwareBack(goBack);

  const addItem: OnAddItemIntended = (dishId, swapServingId, swapUnmatchedServingId, swapFoodId) => {
    if (dishId) {
      dispatch(
        onModifyingDishStart({
          type: swapUnmatchedServingId ? 'unmatched-serving' : 'serving',
          action: swapServingId || swapUnmatchedServingId ? 'replace' : 'insert',
          dishId,
          swapServingId,
          swapUnmatchedServingId,
          swapFoodId,
        }),
      );
    }
    navigation.push('MealInProgressSearchScreen');
  };

  const hasItems = meal?.dishes.length !== 0;
  const isEdited = hasExistingMealBeenEdited(saved, meal);
  const isKeepable = (canScoreFood || isInTestingPhase) && !isEdited && Boolean(saved?.dishes.length);
  return (
    <PictureScreen
      picture={picture}
      innerRef={scroller}
      stickyHeader={
        <AddMealTopNavigation mealForFavouriting={isKeepable ? saved : undefined} handleGoBack={goBack} />
      }
      stickyFooter={
        <AddMealCTA
          saving={saving}
          isUpdatingExistingMeal={saved !== undefined}
          handleOnCancel={importingSharedMeal ? goBack : undefined}
        />
      }
    >
      <OnPicture picture={picture} hiddenHeight={HIDDEN_BY_CONTENT}>
        {typeof score?.score === 'number' ? (
          <FadeIn>
            <AnimatedScore
              score={score.score}
              imageHeight={picture.imageHeight}
              scrollY={picture.scrollY}
              hasItemsToScore={hasItems}
            />
          </FadeIn>
        ) : null}
      </OnPicture>
      <View style={styles.panel}>
        <View style={DSScreenColumn}>
          <AddMealTiming
            nameRef={name}
            isUpdatingExistingMeal={saved !== undefined}
            isPhotoLogging={isPhotoLogging}
            onDelete={askToDelete}
          />
          <ComposableDishList onAddItemIntended={addItem} />
          <MealResponses scores={score} canScoreFood={canScoreFood} />
          {canScoreFood ? (
            <AddMealBottomView isEmpty={!hasItems} scoredNutrition={chooseNutrition(score)} />
          ) : null}
          {saved ? null : (
            <AddMealFeedback
              onSubmit={() => setTimeout(() => scroller.current?.scrollToEnd(), FEEDBACK_SCROLL_MS)}
            />
          )}
          <View style={styles.end} />
        </View>
      </View>
    </PictureScreen>
  );
}

/** Scores the meal after each change, and tries again if that failed. */
function useMealScoring(canScoreFood: boolean) {
  const { dispatch } = useMealInEdit();
  const dishes = useAppSelector((state) => state.mealLogging.meal?.dishes);
  const isEmpty = !dishes?.length;
  useNewestAnswer(canScoreFood && !isEmpty ? dishes : undefined, () => dispatch(scoreMealInEdit()).unwrap());
  useEffect(() => {
    if (canScoreFood && isEmpty) dispatch(setMealScore(undefined));
  }, [dispatch, isEmpty, canScoreFood]);
}

/** Cancels the replacement of a food if the member comes back from the search without having picked one. */
function useEndOfAbandonedSwap() {
  const { dispatch, getState } = useMealInEdit();
  useFocusEffect(
    useCallback(() => {
      const { confirmableQuantityModal, mealLogging } = getState();
      const isSwap = mealLogging.editableInfo?.action === 'replace';
      if (isSwap && !confirmableQuantityModal.confirmable) dispatch(onModifyingDishReset());
    }, [dispatch, getState]),
  );
}

/**
 * Returns a function that ends the editing of the meal. It dispatches `reset` after the animations, so that
 * the meal stays visible while the screen closes.
 */
function useLettingGo() {
  const { dispatch, getState } = useMealInEdit();
  return (reset: UnknownAction) => {
    dispatch(letterDiscarded(getState().mealLogging.meal?.id ?? ''));
    dispatch(onResetDishQuantityState());
    dispatch(onModifyingDishReset());
    dispatch(resetSwaps());
    afterInteractions(() => dispatch(reset));
  };
}

const isKnown = (nutrition: NutritionRecord | null | undefined) =>
  Object.values(nutrition ?? {}).some((amount) => amount !== null && amount !== undefined);

const chooseNutrition = (score: MealScore | undefined) =>
  (isKnown(score?.total_nutrition) ? score?.total_nutrition : score?.scored_nutrition) ?? undefined;

const styles = StyleSheet.create({
  end: { backgroundColor: DSColors.surfacePrimary, height: DSGrid[48] },
  panel: { backgroundColor: DSColors.surfacePrimary, flexGrow: 1 },
});
