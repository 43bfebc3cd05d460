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

/** The meals to choose from, and what the choice is called in what is reported. */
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

/** Treatment C leads through three meals, then on. */
export const nextTreatmentCStep: Partial<Record<DefaultMealsTreatmentCStep, DefaultMealsTreatmentCStep>> = {
  breakfast: 'dinner',
  dinner: 'snack',
  snack: 'complete',
};
