import { useCallback, useState } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { OnboardingV5Variant, useGetOnboardingV5Variant } from '~/shared/onboarding/use-onboarding-variant';
import {
  selectDefaultMealsTreatmentBStep,
  selectDefaultMealsTreatmentCStep,
  setDefaultMealsTreatmentBStep,
  setDefaultMealsTreatmentCStep,
  type DefaultMealsTreatmentBStep,
} from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import {
  createPreDefinedMealScreenTappedEvent,
  createPreDefinedMealSelectedEvent,
} from '../onboarding-events';
import type { PreDefinedMeal } from '../pre-defined-meals/pre-defined-meals';
import { useTrackPageView } from '../use-track-page-view';
import {
  getPreDefinedMealScreenImages,
  getPreDefinedMealScreenTitle,
  nextTreatmentCStep,
} from './example-meal-offer';

/**
 * Returns the example meals, their texts and the functions of the buttons. In treatment B, members can try
 * any number of meals, in treatment C three.
 */
export function useExampleMeals() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const variant = useGetOnboardingV5Variant();
  const isTreatmentB = variant === OnboardingV5Variant.TreatmentB;
  const currentBStep = useAppSelector(selectDefaultMealsTreatmentBStep);
  const currentCStep = useAppSelector(selectDefaultMealsTreatmentCStep);
  // Keeps the steps with which the screen opened. `choose` changes them in the store, but this screen is still
  // visible while the next one opens.
  const [{ bStep, cStep }] = useState({ bStep: currentBStep, cStep: currentCStep });

  const offer = getPreDefinedMealScreenImages(variant, cStep);
  const mealTypeAt = (step: DefaultMealsTreatmentBStep) =>
    isTreatmentB && step === 'loop' ? 'all_meals_repeat' : offer.mealType;
  const mealType = mealTypeAt(currentBStep);
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.PreDefinedMeal);
  useTrackPageView('pre_defined_meals', mealTypeAt(bStep));

  const [selected, setSelected] = useState<{ mealName: PreDefinedMeal; rank: number }>();
  const select = useCallback(
    (mealName: PreDefinedMeal, swipeDirection: 'left' | 'right', index: number) => {
      setSelected({ mealName, rank: index + 1 });
      freemiumAnalyticsService.track(
        createPreDefinedMealScreenTappedEvent({ tapLocation: 'swipe', swipeDirection, mealType }),
      );
    },
    [mealType],
  );

  const trackTap = (tapLocation: 'primary_cta' | 'secondary_cta', ctaTitle: string) =>
    freemiumAnalyticsService.track(
      createPreDefinedMealScreenTappedEvent({ tapLocation, ctaTitle, mealType }),
    );
  const openQuiz = () => navigation.navigate(FreemiumOnboardingScreens.PostCoreLoopOnboarding);

  const chooseText = t(
    isTreatmentB
      ? 'pre-defined-meal-carousel-screen.variant-b.cta-show-me'
      : 'pre-defined-meal-carousel-screen.variant-c.cta-choose-meal',
  );
  const declineText = t('pre-defined-meal-carousel-screen.variant-b.cta-not-now');

  return {
    title: getPreDefinedMealScreenTitle(variant, bStep, cStep),
    images: offer.images,
    select,
    chooseText,
    choose() {
      if (isTreatmentB) dispatch(setDefaultMealsTreatmentBStep('loop'));
      trackTap('primary_cta', chooseText);
      if (!selected) return;
      freemiumAnalyticsService.track(createPreDefinedMealSelectedEvent({ mealType, ...selected }));
      if (!isTreatmentB) {
        const nextStep = nextTreatmentCStep[cStep];
        if (!nextStep) return openQuiz();
        dispatch(setDefaultMealsTreatmentCStep(nextStep));
      }
      navigation.replace(FreemiumOnboardingScreens.PreDefinedMealSnap, {
        selectedPreDefinedMeal: selected.mealName,
      });
    },
    declineText,
    /** Only set in treatment B, once the member has chosen an example meal. */
    decline:
      isTreatmentB && bStep === 'loop'
        ? () => {
            trackTap('secondary_cta', declineText);
            openQuiz();
          }
        : undefined,
  };
}
