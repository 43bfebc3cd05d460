import type { FreemiumEvent } from '~/analytics/freemium/app-events';

export const createWelcomeScreenTappedEvent = (tap_location: string, cta_title?: string): FreemiumEvent => ({
  event_name: 'FreemiumWelcome_Screen_Tapped',
  tap_location,
  ...(cta_title ? { cta_title } : {}),
});
