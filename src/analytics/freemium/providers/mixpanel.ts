import { openProductAnalytics, type ProductAnalytics } from '~/platform/product-analytics';
import { settings } from '~/platform/settings';
import { AppException } from '~/utils/app-exception';
import { isNotProdBuild } from '~/utils/build-info';

import type { Properties } from '../../properties';
import type { FreemiumEvent } from '../app-events';

/** Missing until `setup` has succeeded. Earlier events are lost. */
let client: ProductAnalytics | undefined;

/** Calls `work` with the client, if there is one. Ignores errors. */
async function withClient(work: (client: ProductAnalytics) => Promise<void> | void) {
  try {
    if (client) await work(client);
  } catch {
    // Analytics errors must not affect the app.
  }
}

export const freemiumMixpanelService = {
  async setup() {
    const token = settings.freemiumAnalyticsToken;
    if (!token) throw new AppException('Invalid Freemium token provided. Unable to configure mixpanel.');
    client = await openProductAnalytics({ project: 'freemium', token, trackAutomaticEvents: true });
  },
  setSessionSuperProperties: (properties: Properties) =>
    withClient((project) => project.registerSuperProperties(properties)),
  setUserProperties: (username: string, properties: Properties) =>
    withClient(async (project) => {
      const formerId = await project.getDistinctId();
      await project.identify(username);
      project.setPeopleProperties({ $kameleoon_mapping_id: username, ...properties });
      if (isNotProdBuild() && formerId !== username) project.alias(formerId, username);
    }),
  setUnIdentifiedUserProperties: (properties: Properties) =>
    withClient((project) => project.setPeopleProperties(properties)),
  reset: () =>
    withClient((project) => {
      project.clearSuperProperties();
      project.reset();
    }),
  track: ({ event_name, ...properties }: FreemiumEvent) =>
    withClient((project) => project.track(event_name, properties)),
  timeEvent: (name: string) => withClient((project) => project.timeEvent(name)),
};
