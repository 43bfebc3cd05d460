import type { FreemiumEvent } from '~/analytics/freemium/app-events';

export const homePagePlusTappedEvent: FreemiumEvent = { event_name: 'Homepage_Tapped', tap_location: 'Plus' };
