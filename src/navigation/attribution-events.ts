import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { Properties } from '~/analytics/properties';

export const createAppsFlyerInstallEvent = (data: Properties): FreemiumEvent => ({
  event_name: 'Appsflyer_Install_Completed',
  ...data,
});

export const createAppsFlyerTappedEvent = (data: Properties): FreemiumEvent => ({
  event_name: 'Appsflyer_Link_Tapped',
  ...data,
});
