import { useEffect, useRef, useState } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { triggerSuccessHaptic } from '~/platform/haptics';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { useMessage } from '~/shared/messages/use-message';
import { useTellUnsaved } from '~/shared/messages/use-tell-unsaved';
import { photoLoggingReport } from '~/shared/photo-capture/photo-logging-report';
import { useIsStreakRepairable } from '~/shared/rewards/streak-calendar/is-streak-repairable';
import { selectRewardedMealId, setReward } from '~/store/slices/core-loop';
import type { MealInConfirmation } from '~/store/slices/core-loop-meal-logging';
import { selectIsFirstLog } from '~/store/slices/freemium-onboarding';
import { workSettled } from '~/store/slices/notifications';
import { useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { navigationRef } from '~/utils/navigation';

import {
  createFirstMealLogSubmittedEvent,
  createMealSubmittedEvent,
  type SubmittedMeal,
} from '../../analytics/confirm-events';
import { applyQuickSwaps } from '../ingredients/quick-swap';
import { calculateMealDelta } from '../meal-state/meal-changes';
import type { MealState } from '../meal-state/use-meal-state';
import { askForReward } from './ask-for-reward';
import { selectSubmission, submitMeal, type Submission } from './submit-meal';

const TOAST_MS = 2000;

type TapLocation = SubmittedMeal['tapLocation'];

/**
 * Saves the meal being confirmed, then opens the rewards screen. `onStored` runs as soon as the meal is
 * saved. If the member leaves the screen before that, the meal is saved all the same, and a message says so.
 */
export function useLogMeal(mealState: MealState, onStored?: () => void) {
  const { dispatch, getState, navigation } = useMealInConfirmation();
  const { showToast, removeMessage } = useMessage();
  const tellUnsaved = useTellUnsaved();
  const isFirstLog = useAppSelector(selectIsFirstLog);
  const withStreakRepair = useIsStreakRepairable();
  const [stage, setStage] = useState<'storing' | 'rewarding'>();
  const [storedMeal, setStoredMeal] = useState<MealInConfirmation>();

  /** Needed because the score can arrive or change while the meal is being saved. */
  const newest = useRef(mealState);
  useEffect(() => {
    newest.current = mealState;
  }, [mealState]);

  const say = (text: TranslationKey) => showToast(t(text), { dismissAfter: TOAST_MS });

  const trackSubmission = (tapLocation: TapLocation) => {
    const submission = describeSubmittedMeal(mealState, tapLocation, isFirstLog);
    if (isFirstLog) freemiumAnalyticsService.track(createFirstMealLogSubmittedEvent(submission));
    freemiumAnalyticsService.track(createMealSubmittedEvent(submission));
  };

  async function logMeal(submission: Submission, tapLocation: TapLocation) {
    const { meal } = submission;
    const isExample = mealState.imageSource === 'pre_defined_meal';
    const place = navigationRef.getCurrentRoute()?.key;
    const isAwaited = () => navigation.isFocused() && navigationRef.getCurrentRoute()?.key === place;
    // True if the meal already has its reward: the member came back from the rewards screen and logs it
    // again.
    const isRewarded = meal?.id !== undefined && meal.id === selectRewardedMealId(getState());
    const subject = meal?.id ?? '';
    dispatch(workSettled(subject));
    try {
      if (!isExample) await dispatch(submitMeal(submission)).unwrap();
      if (!isRewarded) trackSubmission(tapLocation);
      triggerSuccessHaptic();
      setStoredMeal(meal);
      setStage('rewarding');
      if (onStored) onStored();
      else if (!isAwaited()) say('meal-confirmation-screen.logged');
    } catch (cause) {
      const anotherTry = { subject, start: () => void logMeal(submission, tapLocation) };
      tellUnsaved(t('add-meal-screen.save-error-message'), isAwaited() ? {} : { anotherTry });
      sentryService.captureException({ ...photoLoggingReport, message: 'Error submitting meal', cause });
      return;
    }

    const reward = isRewarded
      ? undefined
      : await dispatch(askForReward(meal, { withStreakRepair, isExample }));
    if (reward) dispatch(setReward({ ...reward, mealId: meal?.id }));
    if (!isAwaited()) return;
    removeMessage();
    const { isMealScoreCurrent, mealScoreValue } = newest.current;
    navigation.navigate('RewardsBreakdown', {
      // If the meal was logged before it was scored, its score comes from the reward.
      mealScore:
        (isMealScoreCurrent ? mealScoreValue : undefined) ??
        reward?.rewardBreakdown.find(({ category }) => category === 'MEAL_SCORE')?.categoryAmount,
      mealImageSource: mealState.photo?.uri,
      hasReward: reward !== undefined,
    });
  }

  return {
    /**
     * Logs the meal. Settles only when that is over: until then the button is busy, and the meal can't be
     * logged twice.
     */
    async log(tapLocation: TapLocation) {
      // Removes an earlier toast, which no longer applies.
      removeMessage();
      if (mealState.ingredients.length === 0) return say('meal-confirmation-screen.no-ingredients');
      setStage('storing');
      applyQuickSwaps();
      await logMeal(selectSubmission(getState()), tapLocation);
      setStage(undefined);
    },
    /** Set while the meal is being logged. Changes made during that time wouldn't be saved. */
    stage,
    /** Whether the meal is saved with all its changes. */
    isStored: storedMeal !== undefined && storedMeal === mealState.meal,
  };
}

export type MealLog = ReturnType<typeof useLogMeal>;

/** Returns the analytics data for a logged meal, including how much the member has changed it. */
function describeSubmittedMeal(
  mealState: MealState,
  tapLocation: TapLocation,
  isFirstLog: boolean,
): SubmittedMeal {
  const { confirmMealTracking: tracking, mealCalories, roundedMealScore } = mealState;
  const delta = calculateMealDelta({
    score: roundedMealScore,
    calories: mealCalories,
    initialScore: tracking.initialMealScore,
    initialCalories: tracking.initialMealCalories,
  });
  const loadedAt = tracking.confirmScreenLoadedAt;
  return {
    tapLocation,
    titleEdited: mealState.isTitleEdited,
    timeSinceConfirmScreenLoaded: loadedAt ? Date.now() - loadedAt : 0,
    numberOfIngredients: mealState.numberOfIngredients ?? 0,
    numberOfIngredientEdits: mealState.numberOfIngredientEdits,
    mealScoreDelta: delta.score,
    mealCalorieDelta: delta.calories,
    isFirstLog,
    mealScore: roundedMealScore,
    imageSource: mealState.imageSource,
    quickSwapsShown: mealState.hasQuickSwaps,
    mealUpfClassification: mealState.mealScore?.upfClassification,
  };
}
