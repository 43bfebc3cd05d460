import { openProductAnalytics, type ProductAnalytics } from '~/platform/product-analytics';
import { settings } from '~/platform/settings';
import { AppException } from '~/utils/app-exception';

import type { Properties } from '../../properties';
import { eventPersonProperties, eventProperties } from '../event-properties';
import { personProperties } from '../person-properties';
import type { AnalyticsProvider } from '../types';

/** Missing until `setup` has succeeded. Earlier events are lost. */
let client: ProductAnalytics | undefined;

function setPersonProperties(properties: Properties) {
  client?.registerSuperProperties(properties);
  for (const [name, value] of Object.entries(properties)) client?.setPeopleProperties({ [name]: value });
}

export const mixpanelService = {
  async setup() {
    const token = settings.classicAnalyticsToken;
    if (!token) throw new AppException('Invalid Classic token provided. Unable to configure mix panel.');
    client = await openProductAnalytics({ project: 'classic', token, trackAutomaticEvents: true });
  },
  setScreenSession: (sessionId) => client?.registerSuperProperties({ sessionId }),
  setPersonProperties,
  async setUserProfile(profile) {
    try {
      await client?.identify(profile.username);
      client?.setPeopleProperties({ $kameleoon_mapping_id: profile.username });
      setPersonProperties(personProperties(profile));
    } catch {
      // Ignores the error, which `analyticsService` would otherwise report.
    }
  },
  resetUserProfile() {
    client?.reset();
    client?.clearSuperProperties();
  },
  track(event) {
    client?.track(event.type, eventProperties(event));
    const told = eventPersonProperties(event);
    if (told) setPersonProperties(told);
  },
} satisfies AnalyticsProvider;
