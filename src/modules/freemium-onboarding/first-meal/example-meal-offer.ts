import { OnboardingV5Variant } from '~/shared/onboarding/use-onboarding-variant';
import type {
  DefaultMealsTreatmentBStep,
  DefaultMealsTreatmentCStep,
} from '~/store/slices/freemium-onboarding';
import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';

import {
  variantBCarouselImages,
  variantCBreakfastCarouselImages,
  variantCDinnerCarouselImages,
  variantCSnacksCarouselImages,
} from '../pre-defined-meals/carousel-lists';

/** Returns the meals to choose from, and their type for analytics events. */
export function getPreDefinedMealScreenImages(
  variant: OnboardingV5Variant,
  treatmentCStep: DefaultMealsTreatmentCStep,
) {
  if (variant === OnboardingV5Variant.TreatmentB) {
    return { images: variantBCarouselImages, mealType: 'all_meals' };
  }
  if (treatmentCStep === 'breakfast') {
    return { images: variantCBreakfastCarouselImages, mealType: 'breakfast' };
  }
  if (treatmentCStep === 'dinner') return { images: variantCDinnerCarouselImages, mealType: 'lunch_dinner' };
  return { images: variantCSnacksCarouselImages, mealType: 'snacks' };
}

export function getPreDefinedMealScreenTitle(
  variant: OnboardingV5Variant,
  treatmentBStep: DefaultMealsTreatmentBStep,
  treatmentCStep: DefaultMealsTreatmentCStep,
): string {
  if (variant === OnboardingV5Variant.TreatmentB) {
    return t(
      `pre-defined-meal-carousel-screen.variant-b.${treatmentBStep === 'loop' ? 'loop-title' : 'title'}`,
    );
  }
  const meal = treatmentCStep === 'complete' ? 'snack' : treatmentCStep;
  return t(`pre-defined-meal-carousel-screen.variant-c.title-${meal}`);
}

/** Treatment C offers three meals, one after the other. After `complete`, the quiz follows. */
export const nextTreatmentCStep: Partial<Record<DefaultMealsTreatmentCStep, DefaultMealsTreatmentCStep>> = {
  breakfast: 'dinner',
  dinner: 'snack',
  snack: 'complete',
};
