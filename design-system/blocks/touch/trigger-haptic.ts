import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

export const HapticImpact = {
  Light: 'impactLight',
  Medium: 'impactMedium',
  Heavy: 'impactHeavy',
} as const;
export type HapticImpact = (typeof HapticImpact)[keyof typeof HapticImpact];

const styles: Record<HapticImpact, ImpactFeedbackStyle> = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
};

/** A pulse, also where the phone's own touch feedback is off. A phone that can't give one does nothing. */
export const triggerHaptic = (kind: HapticImpact) => impactAsync(styles[kind]).catch(() => undefined);
