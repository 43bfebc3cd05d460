import { supportChat } from '~/platform/support-chat';
import { intercomService } from '~/platform/support-chat/intercom-service';

import { stripNullAndUndefined, type Properties } from '../../properties';
import { eventPersonProperties, eventProperties } from '../event-properties';
import { intercomEventInclusionList } from '../intercom-event-inclusion-list';
import { personProperties } from '../person-properties';
import type { AnalyticsProvider } from '../types';

// Prefixes of feature flags. They are left out, because the support chat stores only a few attributes per
// user.
const flagPrefixes = new Set(['ff_', 'fs_', 'fk_']);

const withoutFlags = (properties: Properties) =>
  stripNullAndUndefined(
    Object.fromEntries(Object.entries(properties).filter(([name]) => !flagPrefixes.has(name.slice(0, 3)))),
  );

const ignoreFailure = () => undefined;

function setPersonProperties(properties: Properties) {
  if (!intercomService.isLoggedIn()) return;
  const customAttributes = withoutFlags(properties);
  if (Object.keys(customAttributes).length === 0) return;
  supportChat.updateUser({ customAttributes }).catch(ignoreFailure);
}

/** Sends the member's profile and events to the support chat. */
export const intercomAnalyticsService = {
  setPersonProperties,
  async setUserProfile(profile) {
    if (!intercomService.isLoggedIn()) return;
    const { first_name, email } = profile;
    await supportChat.updateUser({
      ...(first_name && { name: first_name }),
      ...(email && { email }),
      customAttributes: withoutFlags({ ...personProperties(profile), first_name }),
    });
  },
  track(event) {
    if (!intercomEventInclusionList.has(event.type)) return;
    supportChat.logEvent(event.type, eventProperties(event)).catch(ignoreFailure);
    const told = eventPersonProperties(event);
    if (told) setPersonProperties(told);
  },
} satisfies AnalyticsProvider;
