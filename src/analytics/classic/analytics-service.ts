import type { MemberProfile } from '~/domain/test-programme/member';
import { sentryService } from '~/platform/crash-reports/sentry-service';

import type { Properties } from '../properties';
import { getAppProperties } from './app-properties';
import { brazeService } from './providers/braze';
import { firebaseService } from './providers/firebase';
import { intercomAnalyticsService } from './providers/intercom';
import { mixpanelService } from './providers/mixpanel';
import { sentryAnalyticsService } from './providers/sentry';
import type { AnalyticsTrace, ClassicAnalyticsEvent } from './types';

const profileProviders = {
  Braze: brazeService,
  Firebase: firebaseService,
  Intercom: intercomAnalyticsService,
  Mixpanel: mixpanelService,
  Sentry: sentryAnalyticsService,
};

/** Sends the Classic edition's analytics to its providers. */
export const analyticsService = {
  async setup() {
    brazeService.setup();
    try {
      await mixpanelService.setup();
    } catch (cause) {
      sentryService.captureException({ title: 'Analytics Error', cause });
      return;
    }
    getAppProperties().then(analyticsService.setPersonProperties, () => undefined);
  },
  setScreenSession(sessionId: string) {
    mixpanelService.setScreenSession(sessionId);
  },
  setPersonProperties(properties: Properties) {
    intercomAnalyticsService.setPersonProperties(properties);
    mixpanelService.setPersonProperties(properties);
    sentryAnalyticsService.setPersonProperties(properties);
  },
  async setUserProfile(profile: MemberProfile) {
    await Promise.all(
      Object.entries(profileProviders).map(([name, provider]) =>
        provider.setUserProfile(profile).catch((failure: unknown) =>
          sentryService.captureException({
            title: 'Analytics Error',
            message: `Service ${name} failed with ${String(failure)}`,
          }),
        ),
      ),
    );
  },
  resetUserProfile() {
    firebaseService.resetUserProfile();
    mixpanelService.resetUserProfile();
    sentryAnalyticsService.resetUserProfile();
  },
  track(event: ClassicAnalyticsEvent) {
    brazeService.track(event);
    firebaseService.track(event);
    intercomAnalyticsService.track(event);
    mixpanelService.track(event);
    sentryAnalyticsService.track(event);
  },
  trace(trace: AnalyticsTrace) {
    firebaseService.trace(trace);
    sentryAnalyticsService.trace(trace);
  },
};
