import { OnboardingV5Variant } from '~/shared/onboarding/use-onboarding-variant';
import type { DefaultMealsTreatmentCStep } from '~/store/slices/freemium-onboarding';
import { CoreLoopScreens, FreemiumOnboardingScreens } from '~/utils/navigation';

interface Situation {
  isFreemiumMember: boolean;
  isStreakTrigger: boolean;
  variant: OnboardingV5Variant;
  treatmentCStep: DefaultMealsTreatmentCStep;
}

/** Returns the next screen after the rewards: the streak, the home screen or a step of the onboarding. */
export function getScreenAfterRewards({
  isFreemiumMember,
  isStreakTrigger,
  variant,
  treatmentCStep,
}: Situation) {
  if (isFreemiumMember) return isStreakTrigger ? CoreLoopScreens.MindfulEatingStreak : CoreLoopScreens.Home;
  if (variant === OnboardingV5Variant.Control) return FreemiumOnboardingScreens.WhatAreBeans;
  if (isStreakTrigger) return CoreLoopScreens.MindfulEatingStreak;
  return variant === OnboardingV5Variant.TreatmentB || treatmentCStep !== 'complete'
    ? FreemiumOnboardingScreens.PreDefinedMeal
    : FreemiumOnboardingScreens.PostCoreLoopOnboarding;
}
