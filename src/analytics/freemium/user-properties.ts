import type { Properties } from '../properties';

import { FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER } from './app-name';

export interface IdentifiedUserProperties {
  username: string;
  readonly [property: string]: unknown;
}

const freemiumUser = { app: FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER, user_type: 'Freemium' };

export const createFreemiumUnIdentifiedUserProperties = (extra?: Properties): Properties => ({
  ...freemiumUser,
  ...extra,
});

interface IdentifiedUser {
  username: string;
  properties?: Properties;
}

export const createFreemiumIdentifiedUserProperties = ({
  username,
  properties,
}: IdentifiedUser): IdentifiedUserProperties => ({ ...freemiumUser, username, ...properties });

/** Returns the properties of a Classic member, for Freemium analytics. */
export const createKIVClassicIdentifiedUserProperties = ({
  username = '',
}: {
  username?: string;
}): IdentifiedUserProperties => ({ app: 'KIV_Classic', user_type: 'KIV Classic', username });

/** Returns the data of a campaign as properties of the user. Their names begin with `AF_`. */
export function getAppsFlyerUserProperties(data: Properties, username?: string): Properties {
  const properties = Object.fromEntries(Object.entries(data).map(([name, value]) => [`AF_${name}`, value]));
  return username
    ? createFreemiumIdentifiedUserProperties({ username, properties })
    : createFreemiumUnIdentifiedUserProperties(properties);
}
