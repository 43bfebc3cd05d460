import type { FreemiumEvent } from '~/analytics/freemium/app-events';

export const createStreakRepairModalViewedEvent = (): FreemiumEvent => ({
  event_name: 'Streak_Repair_Modal_Viewed',
});

export const createStreakRepairModalTappedEvent = (
  tapLocation: 'close_button' | 'primary_cta',
): FreemiumEvent => ({
  event_name: 'Streak_Repair_Modal_Tapped',
  tap_location: tapLocation,
});
