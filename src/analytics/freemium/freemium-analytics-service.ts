import { sentryService } from '~/platform/crash-reports/sentry-service';

import type { Properties } from '../properties';
import type { FreemiumEvent } from './app-events';
import { FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER } from './app-name';
import { getAppProperties } from './app-properties';
import { captureAnalyticsEvent } from './event-log';
import { trackAppsFlyerInAppEvent } from './install-attribution';
import { freemiumBrazeService } from './providers/braze';
import { freemiumMixpanelService } from './providers/mixpanel';
import type { IdentifiedUserProperties } from './user-properties';

let isSetUp = false;

const isIdentified = (properties: Properties): properties is IdentifiedUserProperties =>
  properties.username != null;

/** Sends the Freemium edition's analytics to its providers. */
export const freemiumAnalyticsService = {
  async setup() {
    if (isSetUp) return;
    try {
      await freemiumMixpanelService.setup();
      await freemiumMixpanelService.setSessionSuperProperties(getAppProperties());
      isSetUp = true;
      freemiumBrazeService.setup();
      sentryService.setTags({ app: FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER });
    } catch (cause) {
      sentryService.captureException({ title: 'FreemiumAnalytics Error', message: 'Setup failed', cause });
    }
  },
  setSessionSuperProperties: (properties: Properties) =>
    freemiumMixpanelService.setSessionSuperProperties(properties),
  async setUserProperties(properties: Properties) {
    if (!isIdentified(properties)) return freemiumMixpanelService.setUnIdentifiedUserProperties(properties);
    const { username, ...others } = properties;
    await freemiumMixpanelService.setUserProperties(username, others);
    freemiumBrazeService.setUserProperties(others);
  },
  async setUserProfile(properties: IdentifiedUserProperties) {
    const { username, ...others } = properties;
    await freemiumMixpanelService.setUserProperties(username, others);
    freemiumBrazeService.setUserProfile(properties);
    sentryService.setUser({ username });
  },
  track(event: FreemiumEvent) {
    const { event_name, ...properties } = event;
    captureAnalyticsEvent(event_name, properties);
    void freemiumMixpanelService.track(event);
    freemiumBrazeService.track(event);
    trackAppsFlyerInAppEvent(event_name);
    sentryService.addBreadcrumb({
      category: 'freemium_analytics',
      message: event_name,
      data: event,
      level: 'debug',
    });
  },
  async reset() {
    await freemiumMixpanelService.reset();
    sentryService.setUser(null);
    sentryService.removeTag('app');
  },
  /** Starts a timer. The next event with this name contains the time since then. */
  timeEvent(eventName: string) {
    void freemiumMixpanelService.timeEvent(eventName);
  },
};
