import type { FreemiumEvent } from '~/analytics/freemium/app-events';

export const createFreemiumProfileScreenTappedEvent = (tap_location: string): FreemiumEvent => ({
  event_name: 'FreemiumProfile_Screen_Tapped',
  tap_location,
  type: 'profile',
});

export const createFreemiumEditProfileScreenTappedEvent = (
  tap_location: 'first_name' | 'primary_cta',
  cta_title?: string,
): FreemiumEvent => ({
  event_name: 'FreemiumEditProfile_Screen_Tapped',
  tap_location,
  ...(cta_title && { cta_title }),
});

export const createTestKitEmailScreenTappedEvent = (
  tap_location: 'back' | 'toggle' | 'primary_cta',
): FreemiumEvent => ({ event_name: 'TestKitEmail_Screen_Tapped', tap_location });

export const createFreemiumDeleteAccountSubmittedEvent = (): FreemiumEvent => ({
  event_name: 'FreemiumDelete_Account_Submitted',
  type: 'profile',
});
