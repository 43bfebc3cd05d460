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

/** Vibrates briefly. Does nothing on devices that can't. */
export const triggerHaptic = (kind: HapticImpact) => impactAsync(styles[kind]).catch(() => undefined);
