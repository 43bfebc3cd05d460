import { getRandomBytes } from '~/platform/random-bytes';

/** Returns a random id for somebody who hasn't signed in, for use by vendors' services. */
export const createAnonymousId = () => `anonymous-${getRandomBytes(16).join('')}`;
