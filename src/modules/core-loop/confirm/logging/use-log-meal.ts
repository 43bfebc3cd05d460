import { useState } from 'react';
import { useStore } from 'react-redux';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { triggerSuccessHaptic } from '~/platform/haptics';
import { rewardsServiceApi, rewardsServiceTagTypes } from '~/services/rewards/client';
import { useMessage } from '~/shared/messages/use-message';
import { photoLoggingReport } from '~/shared/photo-capture/photo-logging-report';
import { useIsStreakRepairable } from '~/shared/rewards/streak-calendar/is-streak-repairable';
import type { RootState } from '~/store/root-reducer';
import { selectRewardedMealId, setReward } from '~/store/slices/core-loop';
import {
  selectCurrentMealId,
  selectMealLoggingMeal,
  type MealInConfirmation,
} from '~/store/slices/core-loop-meal-logging';
import { selectIsFirstLog } from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { navigationRef, useAppNavigation } from '~/utils/navigation';

import {
  createFirstMealLogSubmittedEvent,
  createMealSubmittedEvent,
  type SubmittedMeal,
} from '../../analytics/confirm-events';
import { quickSwapsApplied } from '../ingredients/quick-swap';
import { calculateMealDelta } from '../meal-state/meal-changes';
import type { MealState } from '../meal-state/use-meal-state';
import { askForReward } from './ask-for-reward';
import { submitMeal } from './submit-meal';

const TOAST_MS = 2000;

type TapLocation = SubmittedMeal['tapLocation'];

/** Stores the meal being confirmed, then celebrates what it earned. `onStored` runs before that is known. */
export function useLogMeal(mealState: MealState, onStored?: () => void) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const { showToast, removeMessage } = useMessage();
  const isFirstLog = useAppSelector(selectIsFirstLog);
  const withStreakRepair = useIsStreakRepairable();
  const [stage, setStage] = useState<'storing' | 'rewarding'>();
  const [storedMeal, setStoredMeal] = useState<MealInConfirmation>();

  const say = (text: TranslationKey) => showToast(t(text), { dismissAfter: TOAST_MS });

  const trackSubmission = (tapLocation: TapLocation) => {
    const submission = describeSubmittedMeal(mealState, tapLocation, isFirstLog);
    if (isFirstLog) freemiumAnalyticsService.track(createFirstMealLogSubmittedEvent(submission));
    freemiumAnalyticsService.track(createMealSubmittedEvent(submission));
  };

  async function logMeal(tapLocation: TapLocation) {
    const isExample = mealState.imageSource === 'pre_defined_meal';
    const place = navigationRef.getCurrentRoute()?.key;
    await quickSwapsApplied();
    // Whoever leaves the screen from now on lets go of the meal, which is logged and rewarded all the same.
    const meal = selectMealLoggingMeal(getState());
    // Members who come back from the rewards change the same meal, which was rewarded already.
    const isRewarded = meal?.id !== undefined && meal.id === selectRewardedMealId(getState());
    try {
      if (!isExample) await dispatch(submitMeal()).unwrap();
      if (!isRewarded) trackSubmission(tapLocation);
      triggerSuccessHaptic();
      setStoredMeal(meal);
      setStage('rewarding');
      onStored?.();
    } catch (cause) {
      say('add-meal-screen.save-error-message');
      sentryService.captureException({ ...photoLoggingReport, message: 'Error submitting meal', cause });
      return;
    }

    // Without a new reward, nothing else would tell the home screen of other plants.
    if (isRewarded) dispatch(rewardsServiceApi.util.invalidateTags([rewardsServiceTagTypes.rewardsSummary]));
    const reward = isRewarded
      ? undefined
      : await dispatch(askForReward(meal, { withStreakRepair, isExample }));
    // The member is busy with another meal, or with none.
    if (selectCurrentMealId(getState()) !== meal?.id) return;
    if (reward) dispatch(setReward({ ...reward, mealId: meal?.id }));
    if (navigationRef.getCurrentRoute()?.key !== place) return;
    removeMessage();
    navigation.navigate('RewardsBreakdown', {
      mealScore: mealState.mealScoreValue,
      mealImageSource: mealState.photo?.uri,
      hasReward: reward !== undefined,
    });
  }

  return {
    /** Settles once the rewards are on screen: until then the meal is not to be logged again. */
    async log(tapLocation: TapLocation) {
      // What an earlier toast says or offers is over.
      removeMessage();
      if (mealState.ingredients.length === 0) return say('meal-confirmation-screen.no-ingredients');
      setStage('storing');
      await logMeal(tapLocation);
      setStage(undefined);
    },
    /** While the meal is on its way. What changed now would miss it. */
    stage,
    /** As it stands now. */
    isStored: storedMeal !== undefined && storedMeal === mealState.meal,
  };
}

export type MealLog = ReturnType<typeof useLogMeal>;

/** What is measured of a meal that was logged, among it what the member made of the recognition. */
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
