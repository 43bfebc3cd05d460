import { useRef } from 'react';
import { useStore } from 'react-redux';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { triggerSuccessHaptic } from '~/platform/haptics';
import type { StreamedMeal } from '~/services/meal-recognition/types';
import { useMessage } from '~/shared/messages/use-message';
import { addRecognisedIngredients } from '~/shared/photo-capture/add-recognised-ingredients';
import { useMealStreaming } from '~/shared/photo-capture/use-meal-streaming';
import { useIsStreakRepairable } from '~/shared/rewards/streak-calendar/is-streak-repairable';
import type { RootState } from '~/store/root-reducer';
import { removeUnmatchedServing, selectMealLoggingMeal } from '~/store/slices/core-loop-meal-logging';
import { selectIsFirstLog } from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { t } from '~/translations/i18n';
import { getUserCountryLocale } from '~/translations/locale';
import type { TranslationKey } from '~/translations/types';
import { useAppNavigation } from '~/utils/navigation';

import {
  createFirstMealLogSubmittedEvent,
  createMealSubmittedEvent,
  type SubmittedMeal,
} from '../../analytics/confirm-events';
import { quickSwapsApplied } from '../ingredients/quick-swap';
import { askForReward } from '../logging/ask-for-reward';
import { submitMeal } from '../logging/submit-meal';
import type { MealState } from '../meal-state/use-meal-state';
import { describeSubmittedMeal } from './describe-submitted-meal';
import { useForgetMeal } from './use-forget-meal';

const TOAST_MS = 2000;

/** What the member can do with the meal as a whole. `onLogged` runs before the rewards are known. */
export function useMealActions(mealState: MealState, onLogged?: () => void) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const { addMessage, removeMessage } = useMessage();
  const { streamHandler } = useMealStreaming();
  const isFirstLog = useAppSelector(selectIsFirstLog);
  const withStreakRepair = useIsStreakRepairable();
  const rewardedMeal = useRef<string>(undefined);
  useForgetMeal();

  const { meal, photo } = mealState;
  const dish = meal?.dishes?.[0];

  const showToast = (text: TranslationKey) =>
    addMessage({
      messageType: 'TOAST',
      message: { body: t(text) },
      dismissAfter: TOAST_MS,
    });

  const trackSubmission = (tapLocation: SubmittedMeal['tapLocation']) => {
    const submission = describeSubmittedMeal(mealState, tapLocation, isFirstLog);
    if (isFirstLog) freemiumAnalyticsService.track(createFirstMealLogSubmittedEvent(submission));
    freemiumAnalyticsService.track(createMealSubmittedEvent(submission));
  };

  /** Settles once the rewards are on screen: until then the meal is not to be logged again. */
  async function onConfirm(tapLocation: SubmittedMeal['tapLocation'] = 'Log') {
    // What an earlier toast says or offers is over.
    removeMessage();
    if (mealState.ingredients.length === 0) return showToast('meal-confirmation-screen.no-ingredients');

    // Members who come back from the rewards change the same meal, which was rewarded already.
    const isRewarded = rewardedMeal.current !== undefined && rewardedMeal.current === meal?.id;
    const isEphemeralMeal = mealState.imageSource === 'pre_defined_meal';
    await quickSwapsApplied();
    // Whoever leaves the screen from now on lets go of the meal, which is logged and rewarded all the same.
    const loggedMeal = selectMealLoggingMeal(store.getState());
    try {
      if (!isEphemeralMeal) await dispatch(submitMeal()).unwrap();
      if (!isRewarded) trackSubmission(tapLocation);
      triggerSuccessHaptic();
      onLogged?.();
    } catch (cause) {
      showToast('add-meal-screen.save-error-message');
      sentryService.captureException(
        { title: 'Core-Loop Error', message: 'Error submitting meal', cause },
        { tags: { module: 'core-loop', feature: 'photo-logging' } },
      );
      return;
    }

    const hasReward =
      !isRewarded && (await dispatch(askForReward(loggedMeal, { withStreakRepair, isEphemeralMeal })));
    if (hasReward) rewardedMeal.current = meal?.id;
    // The member has gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    navigation.navigate('RewardsBreakdown', {
      mealScore: mealState.mealScoreValue,
      mealImageSource: photo?.uri,
      hasReward,
    });
  }

  /** Has the photo recognised once more. What comes of it takes the place of the rows that matched no food. */
  async function onRetry() {
    const imageUrl = photo?.uri ?? dish?.photos?.[0]?.url;
    const photoId = dish?.photo_logging_photo_id ?? dish?.photos?.[0]?.id;
    if (!dish || dish.servings.length > 0 || !imageUrl || !photoId) return;
    await streamHandler({
      params: { imageUrl, photoId, country: getUserCountryLocale() },
      onTitleReceived: () => undefined,
      onIngredientsReceived(answer: StreamedMeal) {
        for (const { id } of dish.unmatched_servings ?? []) {
          dispatch(removeUnmatchedServing({ servingId: id }));
        }
        dispatch(addRecognisedIngredients(answer));
      },
      onError: () => undefined,
    });
  }

  return { onConfirm, onRetry };
}
