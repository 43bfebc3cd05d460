import { impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType } from 'expo-haptics';

// Errors are ignored: haptics are optional, and not every phone supports them.
const impact = (style: ImpactFeedbackStyle) => () => void impactAsync(style).catch(() => undefined);
const notification = (type: NotificationFeedbackType) => () =>
  void notificationAsync(type).catch(() => undefined);

export const triggerSoftHaptic = impact(ImpactFeedbackStyle.Soft);
export const triggerRigidHaptic = impact(ImpactFeedbackStyle.Rigid);
export const triggerLightHaptic = impact(ImpactFeedbackStyle.Light);
export const triggerMediumHaptic = impact(ImpactFeedbackStyle.Medium);
export const triggerHeavyHaptic = impact(ImpactFeedbackStyle.Heavy);
export const triggerSuccessHaptic = notification(NotificationFeedbackType.Success);
export const triggerWarningHaptic = notification(NotificationFeedbackType.Warning);
export const triggerErrorHaptic = notification(NotificationFeedbackType.Error);
