import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

/** Variants of an experiment with the first meal in the onboarding. */
export const OnboardingV5Variant = {
  Control: 'control',
  TreatmentB: 'treatmentB',
  TreatmentC: 'treatmentC',
} as const;
export type OnboardingV5Variant = (typeof OnboardingV5Variant)[keyof typeof OnboardingV5Variant];

export function useGetOnboardingV5Variant(): OnboardingV5Variant {
  const variation = useKameleoonFlag(
    'freemium_onboarding_experiment_multiple_default_meals_may_2025',
    'control',
  );
  if (variation === 'variant_b') return OnboardingV5Variant.TreatmentB;
  return variation === 'variant_c' ? OnboardingV5Variant.TreatmentC : OnboardingV5Variant.Control;
}
